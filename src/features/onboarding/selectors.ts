import type {LoanApplicationState} from '#/api/types/session';
import type {RootState} from '#/core/state';

export const getSigningIn = ({onboarding}: RootState) => onboarding.signingIn;

/** Returns the phone number that the user has verified for the current sign-up. */
export const getSignupPhoneNumber = ({signup}: RootState) => signup.phoneNumber;

/** The status of the user's application for credit, or null if unknown. */
export const getApplicationStatus = ({bootstrap, signup}: RootState): LoanApplicationState | null =>
  bootstrap.payload?.applicationState?.state || signup.underwritingStatus;

export const getHasLocationData = ({signup}: RootState): boolean =>
  signup.latitude !== null || signup.longitude !== null;

/** The last report about the state of the phone. Loan requests contain it. */
export const getDeviceState = ({signup}: RootState) => signup.deviceState;
