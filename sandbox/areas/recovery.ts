import {randomUUID} from 'node:crypto';
import type {
  CurpRecoveryResponse,
  DraftCredentials,
  PhoneRecoveryRequest,
  PhoneRecoveryStart,
  RecoveryStart,
} from '../../src/api/types/accountRecovery';
import type {OnfidoApplicant} from '../../src/api/types/identityVerification';
import type {AuthAction} from '../../src/api/types/session';
import {readCurp} from '../curp';
import {type Call, get, post, put, Refusal, refuse} from '../operation';
import {
  type Access,
  changePhone,
  endSessions,
  findByCurp,
  findUser,
  issueToken,
  perUser,
  type User,
} from '../users';
import {checkNewPhone, confirmNewPhone} from './profile';
import {phoneIn, statusOf} from './session';
import {checkEmail, checkPin, toCurp} from './signup';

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
  /** Whether the user was sent a code for choosing a new PIN. */
  hasPinCode: boolean;
  /** Whether the user was sent a code for changing the phone number. It is sent after the correct PIN. */
  hasPhoneCode: boolean;
  /** The new PIN and phone number, by the kind of token that was used to change them. */
  changes: Partial<Record<Access, string>>;
  /** The new phone number, once the user has confirmed it. */
  confirmedPhone?: string;
  /** The new credentials, which become valid after the identity check. */
  draft?: DraftCredentials;
  isBeingChecked: boolean;
}

const recoveryOf = perUser<Recovery>(() => ({
  hasPinCode: false,
  hasPhoneCode: false,
  changes: {},
  isBeingChecked: false,
}));

/**
 * Starts an account recovery. Discards what was confirmed in an earlier one, because that may have been
 * started by someone else.
 */
function beginRecovery(user: User) {
  const recovery = recoveryOf(user);
  if (recovery.isBeingChecked) {
    throw new Refusal(403, {
      isAccountRecoveryIDVProcessing: true,
      message: 'Ya estamos verificando tu identidad. Te avisaremos cuando terminemos.',
    });
  }
  Object.assign(recovery, {hasPhoneCode: false, confirmedPhone: undefined, draft: undefined});
  endSessions(user, 'ACCOUNT_RECOVERY');
  return issueToken(user, 'ACCOUNT_RECOVERY');
}

/** Hides most of an e-mail address, such as "cl***@correo.example". */
const maskEmail = (email: string) => email.replace(/(?<=^..).*(?=@)/, '***');

function checkPinOf(user: User, pin: unknown) {
  if (pin !== user.pin) {
    throw new Refusal(400, {message: 'Ese no es tu NIP. Inténtalo de nuevo.'});
  }
}

/** Rejects a wrong code. The correct code may be typed with a hyphen and in lower case. */
function checkEmailCode(isSent: boolean, code: unknown) {
  const typedCode = String(code).replace('-', '').toUpperCase();
  if (!isSent || typedCode !== EMAIL_CODE) {
    throw new Refusal(400, {message: 'Ese código no es correcto. Revísalo e inténtalo de nuevo.'});
  }
}

/** Issues a token that allows a single change of the account. Revokes earlier ones. */
function allowChange(user: User, authAction: AuthAction, access: Access) {
  delete recoveryOf(user).changes[access];
  endSessions(user, access);
  return issueToken(user, authAction, access);
}

/**
 * Makes a change, which also replaces the credentials that wait for an identity check. Rejects another change with the
 * same token, because an earlier request may arrive late. If the response to a change was lost, the app can send it
 * again, without an effect.
 */
function changeOnce(user: User, access: Access, value: string, change: () => void) {
  const recovery = recoveryOf(user);
  const earlier = recovery.changes[access];
  if (earlier && earlier !== value) {
    throw new Refusal(401, {message: 'Tu sesión terminó. Vuelve a entrar.'});
  }
  if (!earlier) {
    recovery.changes[access] = value;
    recovery.draft = undefined;
    change();
  }
}

/** The access that allows a PIN reset. Users get it by confirming a phone number. */
const PIN_RESET_ACCESS: Access[] = ['LOGIN', 'PHONE_CONFIRMED'];

function startPinRecovery({user}: Call): RecoveryStart {
  if (user.firstPhone.endsWith('17')) {
    const description =
      'Esta cuenta no tiene un correo confirmado. Soporte te ayuda a restablecer tu NIP.';
    return {recoveryFlowInfo: {type: 'SUPPORT', description}};
  }
  recoveryOf(user).hasPinCode = true;
  const description = 'Te enviamos un código a tu correo. Escríbelo aquí.';
  return {recoveryFlowInfo: {type: 'EMAIL', description}};
}

function resetPin({user, body}: Call) {
  const pin = String(body.newPin);
  checkPin(pin);
  changeOnce(user, 'RESET_PIN', pin, () => {
    user.pin = pin;
    endSessions(user, 'API');
  });
  return issueToken(user, 'API');
}

function findAccount({ids}: Call): CurpRecoveryResponse {
  const curp = toCurp(ids.curp);
  if (!readCurp(curp)) {
    throw new Refusal(400, {message: 'Esa CURP no existe. Revísala.'});
  }
  const user = findByCurp(curp) ?? refuse(404);
  if (statusOf(user) === 'REJECTED') {
    throw new Refusal(403, {loanRejectionReason: 'APPLICATION_REJECTED'});
  }
  return {...beginRecovery(user), maskedEmail: maskEmail(user.email)};
}

function sendEmailCode({user, body}: Call): PhoneRecoveryStart {
  const {curp, pin} = body as unknown as PhoneRecoveryRequest;
  if (curp !== user.curp) {
    throw new Refusal(400, {message: 'Esa CURP no existe. Revísala.'});
  }
  checkPinOf(user, pin);
  recoveryOf(user).hasPhoneCode = true;
  return {phone: user.phone};
}

function confirmEmail({user, body}: Call) {
  if (phoneIn(body) !== user.phone) {
    throw new Refusal(400, {message: 'Revisa tu número de teléfono.'});
  }
  checkEmailCode(recoveryOf(user).hasPhoneCode, body.code);
  return allowChange(user, 'ACCOUNT_RECOVERY', 'EMAIL_CONFIRMED');
}

/** Changes the phone number and signs out all devices, because the old phone may be lost. */
function replacePhone(call: Call) {
  const {user} = call;
  const phone = confirmNewPhone(call);
  changeOnce(user, 'EMAIL_CONFIRMED', phone, () => {
    changePhone(user, phone);
    endSessions(user, 'API');
  });
  return issueToken(user, 'ACCOUNT_RECOVERY', 'PHONE_CONFIRMED');
}

function confirmPhoneOfDraft(call: Call) {
  recoveryOf(call.user).confirmedPhone = confirmNewPhone(call);
  return issueToken(call.user, 'ACCOUNT_RECOVERY');
}

function draftCredentials({user, body}: Call) {
  const draft = body as unknown as DraftCredentials;
  const recovery = recoveryOf(user);
  checkPin(String(draft.newPin));
  checkEmail(String(draft.newEmail), user);
  if (draft.newPhoneNumber && draft.newPhoneNumber !== recovery.confirmedPhone) {
    throw new Refusal(400, {message: 'Confirma primero tu nuevo número de teléfono.'});
  }
  recovery.draft = draft;
}

/** Makes the new credentials valid after the identity check. */
function activateCredentials(user: User) {
  const recovery = recoveryOf(user);
  const {draft} = recovery;
  recovery.draft = undefined;
  recovery.isBeingChecked = false;
  if (!draft) {
    return;
  }
  const {newPin, newEmail, newPhoneNumber} = draft;
  user.pin = newPin ?? user.pin;
  user.email = newEmail ?? user.email;
  if (newPhoneNumber && !findUser(newPhoneNumber)) {
    changePhone(user, newPhoneNumber);
  }
  endSessions(user);
}

function checkIdentity({user}: Call) {
  const recovery = recoveryOf(user);
  if (recovery.draft && !recovery.isBeingChecked) {
    recovery.isBeingChecked = true;
    setTimeout(() => activateCredentials(user), IDENTITY_CHECK_MS).unref();
  }
}

export const operations = [
  post('recovery/start', startPinRecovery, PIN_RESET_ACCESS),
  get(
    'recovery/code',
    ({user, query}) => {
      checkEmailCode(recoveryOf(user).hasPinCode, query.code);
      return allowChange(user, 'RESET_PIN', 'RESET_PIN');
    },
    PIN_RESET_ACCESS,
  ),
  put('recovery/pin', resetPin, 'RESET_PIN'),

  get('recovery/curp/:curp/exists', findAccount, 'NONE'),
  post('recovery/phone/curp/send-email-verification', sendEmailCode, 'ACCOUNT_RECOVERY'),
  put('recovery/phone/confirm-email-verification', confirmEmail, 'ACCOUNT_RECOVERY'),
  post('recovery/phone/send-sms-code', checkNewPhone, 'EMAIL_CONFIRMED'),
  put('recovery/phone/confirm-sms-code', replacePhone, 'EMAIL_CONFIRMED'),
  post(
    'recovery/phone/confirm-pin',
    ({user, body}) => {
      checkPinOf(user, body.pin);
      return issueToken(user, 'API');
    },
    'PHONE_CONFIRMED',
  ),

  get('login/pin-recovery-token', ({user}) => beginRecovery(user), PIN_RESET_ACCESS),
  post('recovery/v2/phone/send-sms-code', checkNewPhone, 'ACCOUNT_RECOVERY'),
  put('recovery/v2/phone/confirm-sms-code', confirmPhoneOfDraft, 'ACCOUNT_RECOVERY'),
  post('recovery/user-without-credentials/draft', draftCredentials, 'ACCOUNT_RECOVERY'),
  post(
    'recovery/onfido/create-applicant',
    (): OnfidoApplicant => ({sdk_token: randomUUID()}),
    'ACCOUNT_RECOVERY',
  ),
  post('recovery/onfido/create-check', checkIdentity, 'ACCOUNT_RECOVERY'),

  /** Returns the CURP that belongs to a phone number, for testers. */
  get('sandbox/curps/:phone', ({ids}) => ({curp: findUser(`+52${ids.phone}`)?.curp}), 'NONE'),
];
