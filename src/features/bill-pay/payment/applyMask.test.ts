import {applyMask} from './applyMask';

test.each([
  ['55', '00 0000 0000', '55', false],
  ['551', '00 0000 0000', '55 1', false],
  ['55-1234 56789', '00 0000 0000', '55 1234 5678', true],
  ['1234567', '00000000[00]', '1234567', false],
  ['12345678', '00000000[00]', '12345678', true],
  ['123456789012', '00000000[00]', '1234567890', true],
  ['ab123456', '**-******', 'ab-123456', true],
  ['ab-12 3456', '**-******', 'ab-123456', true],
  ['', '000', '', false],
])('%j by the mask %j', (typed, mask, text, isComplete) => {
  expect(applyMask(typed, mask)).toEqual({text, isComplete});
});
