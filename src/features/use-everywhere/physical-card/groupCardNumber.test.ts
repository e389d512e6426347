import {groupCardNumber} from './groupCardNumber';

test.each([
  ['4111', '411', '4111'],
  ['41111', '4111', '4111 1'],
  ['4111 ', '4111 1', '4111'],
  ['4111-1111-1111-1111', '', '4111 1111 1111 1111'],
  ['Card: 4111 1111 1111 1111 999', '', '4111 1111 1111 1111'],
  ['no card number here', '', ''],
  // After an edit inside the number, the text isn't reformatted, so that the cursor stays in place.
  ['4111 111 1111 1112', '4111 1111 1111 1112', '4111 111 1111 1112'],
])('the typed text %p, which replaces %p, is formatted as %p', (typed, previous, grouped) => {
  expect(groupCardNumber(typed, previous)).toBe(grouped);
});
