import type {AppSectionNumber} from '#/api/types/home';
import type {LoanApplicationState} from '#/api/types/session';
import type {RootState} from '#/core/state';
import {isExperimentOn} from '#/session/experiments';

export const getSection = ({billPayment}: RootState, number: AppSectionNumber) =>
  billPayment.appSections.find(section => section.number === number);

export const getInStoreSection = ({billPayment}: RootState, number: AppSectionNumber) =>
  billPayment.inStoreAppSections.find(section => section.number === number);

/** Whether shops in the street are part of the offer. */
export const getMayBuyInStore = (state: RootState) =>
  isExperimentOn(state, 'ott_tap_to_pay') && !isExperimentOn(state, 'wallet_tab');

/** There is a choice of views only where the online one has something to offer. */
const SECTIONS_WITHOUT_SWITCH = 3;

/** Whether the person may choose between the views. */
export const getIsSwitchShown = (state: RootState) =>
  getMayBuyInStore(state) && state.billPayment.appSections.length > SECTIONS_WITHOUT_SWITCH;

/** Whether the switch may yet come: it then finds its place free, and moves nothing. */
export const getIsSwitchExpected = (state: RootState) => {
  const {appSectionsStructure} = state.homeScreen;
  return (
    getMayBuyInStore(state) &&
    (!appSectionsStructure || appSectionsStructure.length > SECTIONS_WITHOUT_SWITCH)
  );
};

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
