/** What the app keeps of a session in the phone's store for secrets. */
export const secretKeys = {
  accessToken: 'auth.accessToken',
  authAction: 'auth.authAction',
  pinHash: 'auth.pinHash',
  privateKey: 'auth.privateKey',
  pendingOperations: 'credit.underWay',
};

/** There as well, but from one session of a person to the next. */
export const LEFT_BEHIND_KEY = 'credit.leftBehind';
/** In sealed storage. */
export const UNTOLD_KEY = 'auth.untoldLogouts';

/** Where older versions of the app kept the session, in plain storage. */
export const oldKeys = {accessToken: 'userToken', pinHash: 'pinHash'};

/** In plain storage since the first signed-out screen was shown. */
export const INSTALLATION_ID_KEY = 'temporary_user_uuid';
/** In plain storage since the first start. */
export const INSTALLED_KEY = 'installed';
