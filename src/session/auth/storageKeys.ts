/** The keys of a session's data in secure storage. */
export const secretKeys = {
  accessToken: 'auth.accessToken',
  authAction: 'auth.authAction',
  pinHash: 'auth.pinHash',
  privateKey: 'auth.privateKey',
  pendingOperations: 'credit.pendingOperations',
};

/** The keys in plain storage for the session, where older versions of the app stored it. */
export const oldKeys = {accessToken: 'userToken', pinHash: 'pinHash'};

/**
 * The key in plain storage for the installation's id, which is stored when the first signed-out screen opens.
 */
export const INSTALLATION_ID_KEY = 'temporary_user_uuid';
/** The key in plain storage for a flag that is set when the app starts for the first time. */
export const INSTALLED_KEY = 'installed';
