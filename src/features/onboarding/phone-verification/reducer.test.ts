import {updatePhoneNumber} from './actions';
import {mobileVerificationReducer} from './reducer';

test.each([
  ['+52 5512345678', '+52 55 1234 5678', '+525512345678', true],
  ['5512345678', '55 1234 5678', '+525512345678', true],
  ['+52 9991234567', '+52 999 123 4567', '+529991234567', true],
  ['+52 55 1234 567', '+52 55 1234 567', '+52551234567', false],
  ['+1 2125550100', '+1 212 555 0100', '+12125550100', true],
  // An emptied field must not keep the "+". Otherwise, the next number would be read as a foreign one.
  ['', '', null, false],
])('the typed phone number "%s" is shown as "%s"', (typed, display, number, isValid) => {
  const before = mobileVerificationReducer(undefined, {type: ''});
  expect(mobileVerificationReducer(before, updatePhoneNumber(typed))).toEqual({
    ...before,
    phoneNumberDisplay: display,
    phoneNumberE164: number,
    isPhoneNumberValid: isValid,
  });
});

test('correcting a digit inside a phone number keeps the format, so that the cursor stays in place', () => {
  const typed = ['5512345678', '55 124 5678', '55 1294 5678'];
  const {phoneNumberDisplay, phoneNumberE164} = typed
    .map(updatePhoneNumber)
    .reduce(mobileVerificationReducer, mobileVerificationReducer(undefined, {type: ''}));
  expect([phoneNumberDisplay, phoneNumberE164]).toEqual(['55 1294 5678', '+525512945678']);
});
