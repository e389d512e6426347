import {isPinValid} from './isPinValid';

test.each([
  ['7391', true],
  ['1111', true],
  ['8901', true],
  ['1235', false],
  ['9123', false],
  ['3218', false],
  ['7654', false],
  ['739', false],
])('the PIN %s is valid: %s', (pin, isValid) => {
  expect(isPinValid(pin)).toBe(isValid);
});
