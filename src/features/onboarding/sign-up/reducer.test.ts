import {reset} from '#/session/featureActions';
import {updatedFirstPin, updateEmailAddress, updateFlowType, updateInstalledApps} from './actions';
import {signupReducer} from './reducer';

const repeatLetter = (length: number) => 'a'.repeat(length);

test.each([
  ['ana.luna+tavu@correo.mx', true],
  ["o'neil_1@mail.co.uk", true],
  ['ana@depto.gmail.co', true],
  ['ana@gmail.com', true],
  [`${repeatLetter(64)}@${repeatLetter(63)}.mx`, true],
  // These texts don't have the form of an e-mail address.
  ['', false],
  ['ana', false],
  ['ana@correo', false],
  ['ana@@correo.mx', false],
  ['ana luna@correo.mx', false],
  ['ana..luna@correo.mx', false],
  ['.ana@correo.mx', false],
  ['ana@correo..mx', false],
  ['ana@-correo.mx', false],
  ['ana@correo.m', false],
  ['ana@correo.4x', false],
  [`${repeatLetter(65)}@correo.mx`, false],
  [`ana@${repeatLetter(64)}.mx`, false],
  [`ana@${`${repeatLetter(60)}.`.repeat(4)}mx`, true],
  [`anaxxxxxx@${`${repeatLetter(60)}.`.repeat(4)}mx`, false],
  // The domains of these addresses are misspelt, or have no mailboxes.
  ['ana@gmial.com', false],
  ['ana@correo.cm', false],
  ['ana@hotmail.co', false],
  ['ana@hotmail.co.uk', false],
  ['ana@tavu.example', false],
])('the e-mail address "%s" is accepted: %s', (address, isAccepted) => {
  const {emailAddress, isEmailAddressValid} = signupReducer(undefined, updateEmailAddress(address));
  expect({emailAddress, isEmailAddressValid}).toEqual({
    emailAddress: address,
    isEmailAddressValid: isAccepted,
  });
});

test('signing in clears everything but the flow type and the e-mail address', () => {
  const typed = [
    updateFlowType('V5'),
    updateEmailAddress('ana@correo.mx'),
    updateInstalledApps('com.a'),
    updatedFirstPin('2580'),
  ].reduce(signupReducer, undefined);
  expect(signupReducer(typed, reset())).toEqual({
    ...signupReducer(undefined, {type: ''}),
    flowType: 'V5',
    emailAddress: 'ana@correo.mx',
    isEmailAddressValid: true,
  });
});
