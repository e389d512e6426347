import type {RootState} from '#/core/state';

export type Gate =
  | 'LAUNCHING'
  | 'LOGGING_OUT'
  | 'FORCE_UPGRADE'
  | 'ACCOUNT_LIMIT'
  | 'SUPPORT'
  | 'LOGGED_OUT'
  | 'PIN_LOCK'
  | 'WAITLIST'
  | 'WAITLIST_REFERRALS'
  | 'REJECTION'
  | 'LOGGED_IN';

/** What fills the screen: the first that applies. The back end's own gates come before all else. */
export function getGate(state: RootState): Gate {
  const {accountLimit, auth, bootstrap, forceUpgrade, fraud, signup} = state;
  if (!auth.hasLoadedStoredAccessToken) {
    return 'LAUNCHING';
  }
  if (auth.isLoggingOut) {
    return 'LOGGING_OUT';
  }
  if (forceUpgrade.forceUpgradeRequired) {
    return 'FORCE_UPGRADE';
  }
  if (accountLimit.exceedLimit && !accountLimit.isVerifying) {
    return 'ACCOUNT_LIMIT';
  }
  if (fraud.shouldContactSupport) {
    return 'SUPPORT';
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
  if (application?.isRejected && !application.isRejectedButCanUsePayNow) {
    return 'REJECTION';
  }
  return 'LOGGED_IN';
}
