import type {RootState} from '#/core/state';

export const getIsLoggedIn = ({auth}: RootState): boolean =>
  auth.accessToken !== null && auth.authAction === 'API';
