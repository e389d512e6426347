import {groupCardNumber} from './groupCardNumber';

test.each([
  ['4111', '411', '4111'],
  ['41111', '4111', '4111 1'],
  ['4111 ', '4111 1', '4111'],
  ['4111-1111-1111-1111', '', '4111 1111 1111 1111'],
  ['Card: 4111 1111 1111 1111 999', '', '4111 1111 1111 1111'],
  ['no card number here', '', ''],
  // The cursor stays where a digit is missing.
  ['4111 111 1111 1112', '4111 1111 1111 1112', '4111 111 1111 1112'],
])('%p typed over %p is a card number as %p', (typed, held, grouped) => {
  expect(groupCardNumber(typed, held)).toBe(grouped);
});
