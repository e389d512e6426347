/** The keys of a session's data in secure storage. */
export const secretKeys = {
  accessToken: 'auth.accessToken',
  authAction: 'auth.authAction',
  pinHash: 'auth.pinHash',
  privateKey: 'auth.privateKey',
  pendingOperations: 'credit.underWay',
};

/** In secure storage: the pending operations that are kept after a logout, for the user's next session. */
export const PENDING_AFTER_LOGOUT_KEY = 'credit.leftBehind';
/** In sealed storage: the tokens of sessions that the back end has yet to end. */
export const PENDING_LOGOUTS_KEY = 'auth.untoldLogouts';

/** The keys of the session in plain storage, where older versions of the app stored it. */
export const oldKeys = {accessToken: 'userToken', pinHash: 'pinHash'};

/** In plain storage from the first signed-out screen on. */
export const INSTALLATION_ID_KEY = 'temporary_user_uuid';
/** In plain storage from the first start on. */
export const INSTALLED_KEY = 'installed';
