import type {BootstrapPayload} from '../../src/api/types/bootstrap';
import type {IdentityVerificationStatus} from '../../src/api/types/identityVerification';
import {Refusal} from '../operation';
import {perUser, type User} from '../users';

const CHECK_MS = 4000;

interface IdentityCheck {
  /** Whether the account is restricted until its owner has verified their identity. */
  isRequired: boolean;
  isRunning: boolean;
  /** The result of the last check. */
  result?: IdentityVerificationStatus;
}

export const identityCheckOf = perUser<IdentityCheck>(({firstPhone}) => ({
  isRequired: /19$|20$/.test(firstPhone),
  isRunning: false,
}));

/** A phone number that ends in 20 succeeds at the second attempt, all others at the first. */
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
 * Rejects the request if the user has to verify their identity first. The app then starts the verification.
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

/** The notice on the home screen, and the steps of the verification. */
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
