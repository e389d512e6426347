import type {RootState} from '#/core/state';

export const getSigningIn = ({onboarding}: RootState) => onboarding.signingIn;
