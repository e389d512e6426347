import {groupCardNumber} from './groupCardNumber';

test.each([
  ['4111', '4111'],
  ['41111', '4111 1'],
  ['4111 ', '4111'],
  ['4111-1111-1111-1111', '4111 1111 1111 1111'],
  ['4111 1111 1111 1111 999', '4111 1111 1111 1111'],
  ['no card number here', ''],
])('%p is a card number as %p', (typed, grouped) => {
  expect(groupCardNumber(typed)).toBe(grouped);
});
