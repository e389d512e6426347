import {readPhoneNumber} from './phoneNumber';

test.each([
  ['55 8765 4321', '5587654321'],
  ['+52 55 8765 4321', '5587654321'],
  ['525587654321', '5587654321'],
  ['(55) 8765-4321', '5587654321'],
  // The format of Mexican mobile numbers until 2019.
  ['+52 1 55 8765 4321', '5587654321'],
  ['5215587654321', '5587654321'],
  ['00 52 1 999 123 4567', '9991234567'],
  ['044 55 8765 4321', '5587654321'],
  ['045 (999) 123 4567', '9991234567'],
  // The field formats a number while the user types, so it can have spaces in unusual places.
  ['04 4558 7654321', '5587654321'],
  ['01 55 8765 4321', '5587654321'],
  // The user has pasted a number after the field's country code.
  ['+52 +52 55 8765 4321', '5587654321'],
  ['+52 +52 1 55 8765 4321', '5587654321'],
  // The user has pasted a number that has an old prefix or a country code without "+".
  ['+52 044 55 8765 4321', '5587654321'],
  ['+52 52 55 8765 4321', '5587654321'],
  ['+52 52 1 55 8765 4321', '5587654321'],
  ['Cel. 55 8765 4321', '5587654321'],
  ['+52 \u202a+52 55 8765 4321\u202c', '5587654321'],
  // The user has typed or pasted a number before the field's country code.
  ['5587654321+52 ', '5587654321'],
  ['+52 55 8765 4321+52 ', '5587654321'],
  // Numbers with too many or too few digits are invalid.
  ['55 8765 43210', undefined],
  ['750100000000123456789012', undefined],
  ['8765 4321', undefined],
  ['+52 ', undefined],
  ['', undefined],
])('the phone number "%s" is read as %s', (text, national) => {
  const read = readPhoneNumber(text);
  expect(read.national).toBe(national);
  expect(read.isValid).toBe(national !== undefined);
  expect(national === undefined || read.number === `+52${national}`).toBe(true);
});

test.each(['+1 212 555 0100', '+1 212 555 0100+52 '])(
  'the foreign phone number "%s" is valid, but has no Mexican digits',
  text => {
    expect(readPhoneNumber(text)).toMatchObject({
      display: '+1 212 555 0100',
      number: '+12125550100',
      isValid: true,
      national: undefined,
    });
  },
);
