import type {RootState} from '#/core/state';

export type Gate =
  | 'LAUNCHING'
  | 'FORCE_UPGRADE'
  | 'ACCOUNT_LIMIT'
  | 'SUPPORT'
  | 'LOGGED_OUT'
  | 'PIN_LOCK'
  | 'LOGGED_IN';

/** What fills the screen: the first that applies. The back end's own gates come before all else. */
export function getGate({accountLimit, auth, forceUpgrade, fraud}: RootState): Gate {
  if (!auth.hasLoadedStoredAccessToken) {
    return 'LAUNCHING';
  }
  if (forceUpgrade.forceUpgradeRequired) {
    return 'FORCE_UPGRADE';
  }
  if (accountLimit.exceedLimit) {
    return 'ACCOUNT_LIMIT';
  }
  if (fraud.shouldContactSupport) {
    return 'SUPPORT';
  }
  if (!auth.accessToken || auth.authAction !== 'API') {
    return 'LOGGED_OUT';
  }
  return auth.mustVerifyPin ? 'PIN_LOCK' : 'LOGGED_IN';
}
