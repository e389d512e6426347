import type {BootstrapPayload} from '../../src/api/types/bootstrap';
import type {IdentityVerificationStatus} from '../../src/api/types/identityVerification';
import {Refusal} from '../operation';
import {perUser, type User} from '../users';

const CHECK_MS = 4000;

interface IdentityCheck {
  /** Whether the account is restricted until the user verifies their identity. */
  isRequired: boolean;
  isRunning: boolean;
  /** The result of the latest identity check. */
  result?: IdentityVerificationStatus;
}

export const identityCheckOf = perUser<IdentityCheck>(({firstPhone}) => ({
  isRequired: /19$|20$/.test(firstPhone),
  isRunning: false,
}));

/** Starts an identity check. The first check fails for phone numbers that end in 20. */
export function startIdentityCheck(user: User) {
  const check = identityCheckOf(user);
  const result = user.firstPhone.endsWith('20') && !check.result ? 'REJECTED' : 'VERIFIED';
  check.isRunning = true;
  const finish = () => {
    check.isRunning = false;
    check.result = result;
    check.isRequired = result === 'REJECTED';
  };
  setTimeout(finish, CHECK_MS).unref();
}

/**
 * Rejects the request if the user has to verify their identity first. The app then starts the identity check.
 */
export function assertIdentityVerified(user: User) {
  if (identityCheckOf(user).isRequired) {
    throw new Refusal(403, {identityStatus: 'NOT_VERIFIED'});
  }
}

const NOTICE = {
  title: 'Verifica tu identidad',
  description: 'Necesitamos tu INE y un video de tu cara para que sigas usando tu crédito.',
  actionLabel: 'Verificar',
  actionType: 'VERIFY_IDENTITY',
};

const REJECTION = {
  ...NOTICE,
  title: 'No pudimos verificar tu identidad',
  description: 'Tu INE no se leía bien. Inténtalo de nuevo con buena luz.',
  actionLabel: 'Reintentar',
};

/** Returns the home screen's notice about a required identity check, and the steps of the check. */
export function describeIdentityCheck(user: User): Partial<BootstrapPayload> {
  const {isRunning, isRequired, result} = identityCheckOf(user);
  if (!isRequired) {
    return {};
  }
  return {
    accountBanner: isRunning ? null : result ? REJECTION : NOTICE,
    verificationSteps: [
      {type: 'ID', isComplete: isRunning, index: 0},
      {type: 'CARD', isComplete: false, index: 1},
    ],
  };
}
