import {type BackEndGate, backEndGates} from '#/api/gates';
import type {RootState} from '#/core/state';

export type Gate =
  | BackEndGate
  | 'LAUNCHING'
  | 'LOGGING_OUT'
  | 'LOGGED_OUT'
  | 'PIN_LOCK'
  | 'WAITLIST'
  | 'WAITLIST_REFERRALS'
  | 'REJECTION'
  | 'LOGGED_IN';

const isActive: Record<BackEndGate, (state: RootState) => boolean> = {
  FORCE_UPGRADE: ({forceUpgrade}) => forceUpgrade.forceUpgradeRequired,
  ACCOUNT_LIMIT: ({accountLimit}) => accountLimit.exceedLimit && !accountLimit.isVerifying,
  SUPPORT: ({fraud}) => fraud.shouldContactSupport,
};

/**
 * Returns which view fills the screen: a gate, or the app itself. If several gates apply, the one that is
 * checked first is shown.
 */
export function getGate(state: RootState): Gate {
  const {auth, bootstrap, signup} = state;
  if (!auth.hasLoadedStoredAccessToken) {
    return 'LAUNCHING';
  }
  if (auth.isLoggingOut) {
    return 'LOGGING_OUT';
  }
  const backEndGate = backEndGates.find(gate => isActive[gate](state));
  if (backEndGate) {
    return backEndGate;
  }
  if (!auth.accessToken || auth.authAction !== 'API') {
    return 'LOGGED_OUT';
  }
  if (auth.mustVerifyPin) {
    return 'PIN_LOCK';
  }
  const {applicationState: application, userProfile} = bootstrap.payload ?? {};
  if (application?.isWaitlisted && !signup.isWaitlistDismissed) {
    return userProfile?.isInWaitlistReferralsProgram ? 'WAITLIST_REFERRALS' : 'WAITLIST';
  }
  // Some rejected users can still use the app without credit.
  if (application?.isRejected && !application.isRejectedButCanUsePayNow) {
    return 'REJECTION';
  }
  return 'LOGGED_IN';
}
