import {randomUUID} from 'node:crypto';
import {isDeepStrictEqual} from 'node:util';
import type {CurpDetails, SignupRequest, ValidatedCurp} from '../../src/api/types/signup';
import {fitsNames, makeCurp, readCurp} from '../curp';
import {type Call, get, post, Refusal, refuse} from '../operation';
import {
  findByCurp,
  findUser,
  isEmailTaken,
  issueToken,
  openAccount,
  perUser,
  type User,
} from '../users';
import {readAddress} from './addresses';
import {approveSoon, statusOf} from './session';

const ADULT_AGE = 18;
const PHONES_WITH_REJECTED_DEVICE = '23';

type CurpNames = Pick<ValidatedCurp, 'firstName' | 'paternalLastName' | 'maternalLastName'>;

export const english = {
  'Con estos datos no hay una CURP. Revísalos.': 'No CURP fits these details. Check them.',
  'Esta es la CURP que dan tus datos. Corrígela si la tuya es otra.':
    'This is the CURP that your details give. Correct it if yours is another.',
  'No pudimos confirmar que tu teléfono es seguro. Intenta con otro.':
    "We couldn't confirm that your phone is safe. Try another one.",
  'Esa CURP no existe. Revísala.': 'There is no such CURP. Check it.',
  'Esa CURP ya tiene una cuenta.': 'That CURP has an account already.',
  'Esa CURP no corresponde a tu nombre. Revísala.': "That CURP doesn't fit your name. Check it.",
  'Ese NIP es muy fácil de adivinar. Elige otro.': 'That PIN is too easy to guess. Choose another.',
  'Revisa tu correo electrónico.': 'Check your email address.',
  'Ese correo ya tiene una cuenta. Usa otro.': 'That email has an account already. Use another.',
  'Para tener una cuenta debes ser mayor de edad.': 'You must be 18 or older to have an account.',
  'Este número ya tiene una cuenta. Inicia sesión.': 'This number has an account already. Log in.',
  Hombre: 'Male',
  Mujer: 'Female',
  'No binario': 'Non-binary',
};

/** The full names for each generated CURP, which itself contains only some of their letters. */
const namesByCurp = new Map<string, CurpNames>();

function generateCurp({body}: Call) {
  const {name, paternalLastName, maternalLastName} = body as CurpDetails;
  const generatedCurp =
    makeCurp(body as CurpDetails) ??
    refuse(400, {message: 'Con estos datos no hay una CURP. Revísalos.'});
  namesByCurp.set(generatedCurp, {firstName: name, paternalLastName, maternalLastName});
  return {
    generatedCurp,
    confirmCurpDescription: 'Esta es la CURP que dan tus datos. Corrígela si la tuya es otra.',
  };
}

/** The challenges that each user hasn't used for a device check yet. */
const challengesOf = perUser(() => new Set<string>());

function createDeviceChallenge({user}: Call) {
  const challenge = randomUUID();
  challengesOf(user).add(challenge);
  return {challenge};
}

/** Accepts any integrity token, or none, because only Google can decode the tokens. */
function verifyDevice({user, body}: Call) {
  const isUnused = challengesOf(user).delete(String(body.challenge));
  if (!isUnused || user.firstPhone.endsWith(PHONES_WITH_REJECTED_DEVICE)) {
    const message = 'No pudimos confirmar que tu teléfono es seguro. Intenta con otro.';
    throw new Refusal(400, {message});
  }
}

/** Returns the personal data in a CURP. Rejects a CURP that is invalid or belongs to another user. */
function checkCurp(curp: string, user: User) {
  const details = readCurp(curp) ?? refuse(400, {message: 'Esa CURP no existe. Revísala.'});
  const owner = findByCurp(curp);
  if (owner && owner !== user) {
    throw new Refusal(409, {message: 'Esa CURP ya tiene una cuenta.'});
  }
  return details;
}

/** Returns a typed CURP in upper case and without surrounding spaces. */
export const toCurp = (text: unknown): string => String(text).trim().toUpperCase();

function validateCurp({query, user}: Call): ValidatedCurp {
  const curp = toCurp(query.curp);
  const {bornOn, ...owner} = checkCurp(curp, user);
  return {
    ...namesByCurp.get(curp),
    ...owner,
    dateOfBirth: bornOn.toLocaleDateString('es-MX', {
      day: '2-digit',
      month: '2-digit',
      year: 'numeric',
    }),
  };
}

export function checkPin(pin: string) {
  const isRun = '0123456789876543210'.includes(pin);
  if (isRun || !/^(?!(.)\1+$)\d{4}$/.test(pin)) {
    throw new Refusal(400, {message: 'Ese NIP es muy fácil de adivinar. Elige otro.'});
  }
}

export function checkEmail(email: string, user: User) {
  if (!/^\S+@\S+\.\S+$/.test(email)) {
    throw new Refusal(400, {message: 'Revisa tu correo electrónico.'});
  }
  if (isEmailTaken(email, user)) {
    throw new Refusal(400, {message: 'Ese correo ya tiene una cuenta. Usa otro.'});
  }
}

function checkAge(bornOn: Date) {
  const comesOfAge = new Date(bornOn);
  comesOfAge.setFullYear(bornOn.getFullYear() + ADULT_AGE);
  if (comesOfAge > new Date()) {
    const message = 'Para tener una cuenta debes ser mayor de edad.';
    throw new Refusal(403, {signupBlocked: true, message});
  }
}

/** Returns the data of a new account. Rejects the request if any of it is invalid. */
function readRequest(request: SignupRequest, user: User): Partial<User> {
  const {firstName, paternalLastName, maternalLastName, pin, email} = request;
  const curp = toCurp(request.curp);
  checkPin(pin);
  const {bornOn} = checkCurp(curp, user);
  // The name may be missing if the user has typed the CURP. The account then keeps its made-up name.
  if (firstName && !fitsNames(curp, {name: firstName, paternalLastName, maternalLastName})) {
    throw new Refusal(400, {message: 'Esa CURP no corresponde a tu nombre. Revísala.'});
  }
  checkAge(bornOn);
  checkEmail(email, user);
  return {
    ...(firstName && {
      firstName,
      lastName: [paternalLastName, maternalLastName].filter(Boolean).join(' '),
    }),
    pin,
    email,
    curp,
    homeAddress: readAddress(request.address.addressMX),
  };
}

const HAS_ACCOUNT = 'Este número ya tiene una cuenta. Inicia sesión.';

function signUp({user, body}: Call) {
  const account = findUser(user.phone);
  if (account && account !== user) {
    throw new Refusal(400, {message: HAS_ACCOUNT});
  }
  const details = readRequest(body as unknown as SignupRequest, user);
  // If the response to a sign-up was lost, the app sends the same request again. The user may also have
  // corrected their details, but then the account doesn't have them.
  const isRepeated = account === user && isDeepStrictEqual({...user, ...details}, {...user});
  if (account && !isRepeated) {
    throw new Refusal(400, {message: HAS_ACCOUNT});
  }
  if (!account) {
    openAccount(user, details);
    if (statusOf(user) === 'CREDIT_CHECK_ACCEPTED') {
      approveSoon(user);
    }
  }
  return {...issueToken(user, 'API'), userUuid: user.uuid};
}

export const operations = [
  get('signup/flow-type', () => ({type: 'V4'}), 'NONE'),
  post('curp/generate', generateCurp, 'SIGNUP'),
  post('device-integrity/challenge', createDeviceChallenge, 'SIGNUP'),
  post('device-integrity/verify', verifyDevice, 'SIGNUP'),
  get('v3/curp/validate', validateCurp, 'SIGNUP'),
  get('curp/exists', ({query, user}) => void checkCurp(toCurp(query.curp), user), 'SIGNUP'),
  post('v4/signup', signUp, 'SIGNUP'),
  get('profile/loan-application/state', ({user}) => ({state: statusOf(user)})),
];
