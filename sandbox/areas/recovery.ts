import {randomUUID} from 'node:crypto';
import type {
  CurpRecoveryResponse,
  DraftCredentials,
  PhoneRecoveryRequest,
  PhoneRecoveryStart,
  RecoveryStart,
} from '../../src/api/types/accountRecovery';
import type {OnfidoApplicant} from '../../src/api/types/identityVerification';
import {readCurp} from '../curp';
import {type Call, get, post, put, Refusal, refuse} from '../operation';
import {
  type Access,
  changePhone,
  endSessions,
  findByCurp,
  findPerson,
  giveToken,
  type Person,
  perPerson,
} from '../people';
import {checkNewPhone, confirmNewPhone} from './profile';
import {phoneIn, statusOf} from './session';
import {checkEmail, checkPin, curpIn} from './signup';

const EMAIL_CODE = 'ABC123';
const IDENTITY_CHECK_MS = 5000;

export const english = {
  'Te enviamos un código a tu correo. Escríbelo aquí.':
    'We have sent a code to your email address. Enter it here.',
  'Esta cuenta no tiene un correo confirmado. Soporte te ayuda a restablecer tu NIP.':
    'This account has no confirmed email address. Support will help you reset your PIN.',
  'Confirma primero tu nuevo número de teléfono.': 'Confirm your new phone number first.',
  'Ya estamos verificando tu identidad. Te avisaremos cuando terminemos.':
    "We're verifying your identity already. We'll let you know when we're done.",
};

interface Recovery {
  /** A code was sent by e-mail, so that the user can choose another PIN. */
  hasPinCode: boolean;
  /** After the correct PIN, a code was sent by e-mail, so that the user can change the phone number. */
  hasPhoneCode: boolean;
  /** The user has confirmed a new phone number, and has yet to choose the other credentials. */
  confirmedPhone?: string;
  /** Credentials that become valid after the identity check. */
  draft?: DraftCredentials;
  isBeingChecked: boolean;
}

const recoveryOf = perPerson<Recovery>(() => ({
  hasPinCode: false,
  hasPhoneCode: false,
  isBeingChecked: false,
}));

/**
 * Anyone who knows the CURP or has the phone can start a recovery. What someone else has proved
 * before must not count for them, so it is discarded.
 */
function beginRecovery(person: Person) {
  const recovery = recoveryOf(person);
  if (recovery.isBeingChecked) {
    throw new Refusal(403, {
      isAccountRecoveryIDVProcessing: true,
      message: 'Ya estamos verificando tu identidad. Te avisaremos cuando terminemos.',
    });
  }
  Object.assign(recovery, {hasPhoneCode: false, confirmedPhone: undefined, draft: undefined});
  endSessions(person, 'ACCOUNT_RECOVERY');
  return giveToken(person, 'ACCOUNT_RECOVERY');
}

/** "cl***@correo.example" */
const maskEmail = (email: string) => email.replace(/(?<=^..).*(?=@)/, '***');

function checkPinOf(person: Person, pin: unknown) {
  if (pin !== person.pin) {
    throw new Refusal(400, {message: 'Ese no es tu NIP. Inténtalo de nuevo.'});
  }
}

/** Reads a typed code, also with a hyphen or in lower case. */
function checkEmailCode(isSent: boolean, code: unknown) {
  const typedCode = String(code).replace('-', '').toUpperCase();
  if (!isSent || typedCode !== EMAIL_CODE) {
    throw new Refusal(400, {message: 'Ese código no es. Revísalo e inténtalo de nuevo.'});
  }
}

/** Needs access to the phone number, or to a new one that was just confirmed. */
const MAY_RESET_PIN: Access[] = ['LOGIN', 'PHONE_CONFIRMED'];

function startPinRecovery({person}: Call): RecoveryStart {
  if (person.firstPhone.endsWith('17')) {
    const description =
      'Esta cuenta no tiene un correo confirmado. Soporte te ayuda a restablecer tu NIP.';
    return {recoveryFlowInfo: {type: 'SUPPORT', description}};
  }
  recoveryOf(person).hasPinCode = true;
  const description = 'Te enviamos un código a tu correo. Escríbelo aquí.';
  return {recoveryFlowInfo: {type: 'EMAIL', description}};
}

function resetPin({person, body}: Call) {
  const pin = String(body.newPin);
  checkPin(pin);
  person.pin = pin;
  endSessions(person, 'API');
  return giveToken(person, 'API');
}

function findAccount({ids}: Call): CurpRecoveryResponse {
  const curp = curpIn(ids.curp);
  if (!readCurp(curp)) {
    throw new Refusal(400, {message: 'Esa CURP no existe. Revísala.'});
  }
  const person = findByCurp(curp) ?? refuse(404);
  if (statusOf(person) === 'REJECTED') {
    throw new Refusal(403, {loanRejectionReason: 'APPLICATION_REJECTED'});
  }
  return {...beginRecovery(person), maskedEmail: maskEmail(person.email)};
}

function sendEmailCode({person, body}: Call): PhoneRecoveryStart {
  const {curp, pin} = body as unknown as PhoneRecoveryRequest;
  if (curp !== person.curp) {
    throw new Refusal(400, {message: 'Esa CURP no existe. Revísala.'});
  }
  checkPinOf(person, pin);
  recoveryOf(person).hasPhoneCode = true;
  return {phone: person.phone};
}

function confirmEmail({person, body}: Call) {
  if (phoneIn(body) !== person.phone) {
    throw new Refusal(400, {message: 'Revisa tu número de teléfono.'});
  }
  checkEmailCode(recoveryOf(person).hasPhoneCode, body.code);
  return giveToken(person, 'ACCOUNT_RECOVERY', 'EMAIL_CONFIRMED');
}

/** Signs out all devices, because the lost phone may be one of them. */
function replacePhone(call: Call) {
  const {person} = call;
  changePhone(person, confirmNewPhone(call));
  endSessions(person, 'API');
  return giveToken(person, 'ACCOUNT_RECOVERY', 'PHONE_CONFIRMED');
}

function confirmPhoneOfDraft(call: Call) {
  recoveryOf(call.person).confirmedPhone = confirmNewPhone(call);
  return giveToken(call.person, 'ACCOUNT_RECOVERY');
}

function draftCredentials({person, body}: Call) {
  const draft = body as unknown as DraftCredentials;
  const recovery = recoveryOf(person);
  checkPin(String(draft.newPin));
  checkEmail(String(draft.newEmail), person);
  if (draft.newPhoneNumber && draft.newPhoneNumber !== recovery.confirmedPhone) {
    throw new Refusal(400, {message: 'Confirma primero tu nuevo número de teléfono.'});
  }
  recovery.draft = draft;
}

/** The user has verified their identity, so the credentials they have chosen become valid. */
function putDraftInForce(person: Person) {
  const recovery = recoveryOf(person);
  const {newPin, newEmail, newPhoneNumber} = recovery.draft ?? {};
  person.pin = newPin ?? person.pin;
  person.email = newEmail ?? person.email;
  if (newPhoneNumber && !findPerson(newPhoneNumber)) {
    changePhone(person, newPhoneNumber);
  }
  recovery.draft = undefined;
  recovery.isBeingChecked = false;
  endSessions(person);
}

function checkIdentity({person}: Call) {
  const recovery = recoveryOf(person);
  if (recovery.draft && !recovery.isBeingChecked) {
    recovery.isBeingChecked = true;
    setTimeout(() => putDraftInForce(person), IDENTITY_CHECK_MS).unref();
  }
}

export const operations = [
  post('recovery/start', startPinRecovery, MAY_RESET_PIN),
  get(
    'recovery/code',
    ({person, query}) => {
      checkEmailCode(recoveryOf(person).hasPinCode, query.code);
      return giveToken(person, 'RESET_PIN');
    },
    MAY_RESET_PIN,
  ),
  put('recovery/pin', resetPin, 'RESET_PIN'),

  get('recovery/curp/:curp/exists', findAccount, 'NONE'),
  post('recovery/phone/curp/send-email-verification', sendEmailCode, 'ACCOUNT_RECOVERY'),
  put('recovery/phone/confirm-email-verification', confirmEmail, 'ACCOUNT_RECOVERY'),
  post('recovery/phone/send-sms-code', checkNewPhone, 'EMAIL_CONFIRMED'),
  put('recovery/phone/confirm-sms-code', replacePhone, 'EMAIL_CONFIRMED'),
  post(
    'recovery/phone/confirm-pin',
    ({person, body}) => {
      checkPinOf(person, body.pin);
      return giveToken(person, 'API');
    },
    'PHONE_CONFIRMED',
  ),

  get('login/pin-recovery-token', ({person}) => beginRecovery(person), MAY_RESET_PIN),
  post('recovery/v2/phone/send-sms-code', checkNewPhone, 'ACCOUNT_RECOVERY'),
  put('recovery/v2/phone/confirm-sms-code', confirmPhoneOfDraft, 'ACCOUNT_RECOVERY'),
  post('recovery/user-without-credentials/draft', draftCredentials, 'ACCOUNT_RECOVERY'),
  post(
    'recovery/onfido/create-applicant',
    (): OnfidoApplicant => ({sdk_token: randomUUID()}),
    'ACCOUNT_RECOVERY',
  ),
  post('recovery/onfido/create-check', checkIdentity, 'ACCOUNT_RECOVERY'),

  /** Lets testers find out the CURP that belongs to a phone number. */
  get('sandbox/curps/:phone', ({ids}) => ({curp: findPerson(`+52${ids.phone}`)?.curp}), 'NONE'),
];
