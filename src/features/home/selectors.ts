import type {AppSectionNumber} from '#/api/types/home';
import type {LoanApplicationState} from '#/api/types/session';
import type {RootState} from '#/core/state';

export const getSection = ({billPayment}: RootState, number: AppSectionNumber) =>
  billPayment.appSections.find(section => section.number === number);

export const getInStoreSection = ({billPayment}: RootState, number: AppSectionNumber) =>
  billPayment.inStoreAppSections.find(section => section.number === number);

/** Where the person's application for credit stands, or null while nobody has said. */
export const getApplicationStatus = ({bootstrap, signup}: RootState): LoanApplicationState | null =>
  bootstrap.payload?.applicationState?.state || signup.underwritingStatus;

export const getHasLocationData = ({signup}: RootState): boolean =>
  signup.latitude !== null || signup.longitude !== null;

/** Whether the account is restricted until its owner has proved who they are. */
export const getIsIntervened = ({bootstrap}: RootState): boolean => {
  const state = bootstrap.payload?.interventionState;
  return Boolean(state) && state?.intervention !== 'TXN_MODEL_CREDIT_LIMIT_REDUCTION_INTERVENED';
};
