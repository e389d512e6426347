import type {RootState} from '#/core/state';

export const getAccessToken = ({auth}: RootState) => auth.accessToken;
/** The scope of the access token: "API" for a complete session, or else one step of the sign-in. */
export const getAuthAction = ({auth}: RootState) => auth.authAction;

export const getIsLoggedIn = ({auth}: RootState): boolean =>
  auth.accessToken !== null && auth.authAction === 'API';

/** The hash of the user's PIN. Null until it was read from storage or received from the back end. */
export const getPinHash = ({auth}: RootState) => auth.pinHash;
