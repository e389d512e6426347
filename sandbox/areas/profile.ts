import type {PinChange, PinChangeResponse, ProfileInfo} from '../../src/api/types/profile';
import {type Call, del, get, post, put, Refusal} from '../operation';
import {
  changePhone,
  closeAccount,
  findPerson,
  hashPin,
  nameOf,
  type Person,
  perPerson,
} from '../people';
import {confirmedPhoneIn, phoneIn} from './session';
import {checkEmail, checkPin} from './signup';

export const english = {
  'Ese no es tu NIP actual. Revísalo.': "That isn't your current PIN. Check it.",
  'Ese número ya tiene una cuenta. Usa otro.': 'That number has an account already. Use another.',
};

const emailOf = perPerson(({isNew}) => ({isVerified: !isNew}));

/** "+52 55 1234 5678" */
const asWritten = (phone: string) => phone.replace(/^(\+52)(\d\d)(\d{4})(\d{4})$/, '$1 $2 $3 $4');

const profileOf = (person: Person): ProfileInfo => ({
  displayName: nameOf(person),
  email: person.email,
  emailVerified: emailOf(person).isVerified,
  phoneNumber: asWritten(person.phone),
});

function changeEmail({person, body}: Call) {
  const email = String(body.email);
  checkEmail(email, person);
  if (email !== person.email) {
    person.email = email;
    emailOf(person).isVerified = false;
  }
  return profileOf(person);
}

const latestPinChangeOf = perPerson((): PinChange => ({oldPin: '', newPin: ''}));

async function changePin({person, body}: Call): Promise<PinChangeResponse> {
  const {oldPin, newPin} = body as unknown as PinChange;
  const latest = latestPinChangeOf(person);
  // If the response was lost, the app sends the same change again.
  const isRepeated = oldPin === latest.oldPin && newPin === latest.newPin;
  if (oldPin !== person.pin && !isRepeated) {
    throw new Refusal(401, {message: 'Ese no es tu NIP actual. Revísalo.'});
  }
  checkPin(newPin);
  person.pin = newPin;
  Object.assign(latest, {oldPin, newPin});
  return {pinHash: await hashPin(newPin)};
}

function assertFree(phone: string, person: Person): string {
  const owner = findPerson(phone);
  if (owner && owner !== person) {
    throw new Refusal(400, {message: 'Ese número ya tiene una cuenta. Usa otro.'});
  }
  return phone;
}

export const checkNewPhone = ({person, body}: Call) => void assertFree(phoneIn(body), person);

export const confirmNewPhone = ({person, body}: Call) => assertFree(confirmedPhoneIn(body), person);

function replacePhone(call: Call) {
  changePhone(call.person, confirmNewPhone(call));
  return profileOf(call.person);
}

function deleteAccount({person, ids}: Call) {
  if (ids.uuid !== person.uuid) {
    throw new Refusal(404, {message: 'No encontramos lo que buscas.'});
  }
  closeAccount(person);
}

export const operations = [
  get('profile', ({person}) => profileOf(person)),
  put('profile', changeEmail),
  post('email/send-verification', ({person}) => {
    // Pretend that the user has opened the e-mail at once.
    emailOf(person).isVerified = true;
  }),
  put('pin', changePin),
  post('update/phone/send-sms-code', checkNewPhone),
  put('update/phone/confirm-sms-code', replacePhone),
  del('v2/app/user/:uuid/delete', deleteAccount),
];
