import type {RootState} from '#/core/state';

export const getAccessToken = ({auth}: RootState) => auth.accessToken;
/** What the token is for. */
export const getAuthAction = ({auth}: RootState) => auth.authAction;

export const getIsLoggedIn = ({auth}: RootState): boolean =>
  auth.accessToken !== null && auth.authAction === 'API';

/** What PINs are compared with, as soon as it is known. */
export const getPinHash = ({auth}: RootState) => auth.pinHash;
