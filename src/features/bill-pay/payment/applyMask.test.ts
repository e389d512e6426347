import type {AugmentedInput} from '#/components/products/billerInputs';
import {applyMask, formatNumber, formatTyped} from './applyMask';

test.each([
  ['55', '00 0000 0000', '55', false],
  ['551', '00 0000 0000', '55 1', false],
  ['55-1234 5678', '00 0000 0000', '55 1234 5678', true],
  ['\uff15\uff15 1234 5678', '00 0000 0000', '55 1234 5678', true],
  ['55-1234 56789', '00 0000 0000', '55 1234 56789', false],
  ['1234567', '00000000[00]', '1234567', false],
  ['12345678', '00000000[00]', '12345678', true],
  ['1234567890', '00000000[00]', '1234567890', true],
  ['123456789012', '00000000[00]', '123456789012', false],
  ['ab123456', '**-******', 'ab-123456', true],
  ['ab-12 3456', '**-******', 'ab-123456', true],
  ['', '000', '', false],
])('%j is formatted with the mask %j', (typed, mask, text, isComplete) => {
  expect(applyMask(typed, mask)).toEqual({text, isComplete});
});

const phone = {type: 'PHONE_NUMBER', mask: '00 0000 0000'} as AugmentedInput;

test.each([
  ['5587654321', '55 8765 4321', true],
  ['+52 55 8765 4321', '55 8765 4321', true],
  ['+52 1 55 8765 4321', '55 8765 4321', true],
  ['525587654321', '55 8765 4321', true],
  ['044 55 8765 4321', '55 8765 4321', true],
  ['55 +52 1 (55) 8765-4321', '55 8765 4321', true],
  ['55 8765 43210', '55 8765 43210', false],
  ['75010000', '75 0100 00', false],
  ['750100000000123456789012', '75 0100 000000123456789012', false],
  // Foreign and incomplete phone numbers are invalid, even if they have ten digits.
  ['0445587654', '04 4558 7654', false],
  ['+52 55 8765 43', '+52 55 8765 43', false],
  ['+45 32 12 34 56', '+45 32 12 34 56', false],
])('the phone number %j is formatted as %j', (typed, text, isComplete) => {
  expect(formatNumber(typed, phone)).toEqual({text, isComplete});
});

test('a phone number can be typed digit by digit, and corrected at any position', () => {
  const type = (keys: string) =>
    [...keys].reduce((current, key) => formatTyped(current + key, current, phone), '');
  for (const typed of ['5587654321', '+52 1 55 8765 4321', '044 55 8765 4321', '525587654321']) {
    expect(type(typed)).toBe('55 8765 4321');
  }

  const current = '55 8765 4321';
  for (let place = 0; place < current.length; place++) {
    const before = current.slice(0, place);
    const after = current.slice(place);
    const wrong = `${before}9${after}`;
    // After an edit inside the number, formatting it would move the cursor to the end.
    expect(formatTyped(wrong, current, phone)).toBe(wrong);
    expect(formatNumber(wrong, phone).isComplete).toBe(false);
    expect(formatNumber(formatTyped(current, wrong, phone), phone).text).toBe(current);
  }
});
