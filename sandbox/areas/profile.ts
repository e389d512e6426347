import type {PinChange, PinChangeResponse, ProfileInfo} from '../../src/api/types/profile';
import {type Call, del, get, post, put, Refusal} from '../operation';
import {changePhone, closeAccount, findUser, hashPin, nameOf, perUser, type User} from '../users';
import {confirmedPhoneIn, phoneIn} from './session';
import {checkEmail, checkPin} from './signup';

export const english = {
  'Ese no es tu NIP actual. Revísalo.': "That isn't your current PIN. Check it.",
  'Ese número ya tiene una cuenta. Usa otro.': 'That number has an account already. Use another.',
};

const emailOf = perUser(({isNew}) => ({isVerified: !isNew}));

/** Formats a phone number, such as "+52 55 1234 5678". */
const formatPhone = (phone: string) => phone.replace(/^(\+52)(\d\d)(\d{4})(\d{4})$/, '$1 $2 $3 $4');

const profileOf = (user: User): ProfileInfo => ({
  displayName: nameOf(user),
  email: user.email,
  emailVerified: emailOf(user).isVerified,
  phoneNumber: formatPhone(user.phone),
});

function changeEmail({user, body}: Call) {
  const email = String(body.email);
  checkEmail(email, user);
  if (email !== user.email) {
    user.email = email;
    emailOf(user).isVerified = false;
  }
  return profileOf(user);
}

async function changePin({user, body}: Call): Promise<PinChangeResponse> {
  const {oldPin, newPin} = body as unknown as PinChange;
  if (oldPin !== user.pin) {
    throw new Refusal(401, {message: 'Ese no es tu NIP actual. Revísalo.'});
  }
  checkPin(newPin);
  user.pin = newPin;
  return {pinHash: await hashPin(newPin)};
}

function assertFree(phone: string, user: User): string {
  const owner = findUser(phone);
  if (owner && owner !== user) {
    throw new Refusal(400, {message: 'Ese número ya tiene una cuenta. Usa otro.'});
  }
  return phone;
}

export const checkNewPhone = ({user, body}: Call) => void assertFree(phoneIn(body), user);

export const confirmNewPhone = ({user, body}: Call) => assertFree(confirmedPhoneIn(body), user);

function replacePhone(call: Call) {
  changePhone(call.user, confirmNewPhone(call));
  return profileOf(call.user);
}

function deleteAccount({user, ids}: Call) {
  if (ids.uuid !== user.uuid) {
    throw new Refusal(404, {message: 'No encontramos lo que buscas.'});
  }
  closeAccount(user);
}

export const operations = [
  get('profile', ({user}) => profileOf(user)),
  put('profile', changeEmail),
  post('email/send-verification', ({user}) => {
    // Pretend that the user has opened the link in the e-mail at once.
    emailOf(user).isVerified = true;
  }),
  put('pin', changePin),
  post('update/phone/send-sms-code', checkNewPhone),
  put('update/phone/confirm-sms-code', replacePhone),
  del('v2/app/user/:uuid/delete', deleteAccount),
];
