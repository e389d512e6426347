import {createReducer, isAnyOf, original} from '@reduxjs/toolkit';
import type {VerificationStep} from '#/api/types/bootstrap';
import type {
  OnfidoApplicant,
  SocureKey,
  UserVerificationStatus,
} from '#/api/types/identityVerification';
import {reuseUnchangedParts} from '#/core/reuseUnchangedParts';
import {setField, setFieldTo} from '#/core/setField';
import {processVerificationSteps} from '#/session/featureActions';
import * as actions from './actions';

export interface ProcessedVerificationStep {
  /** The route of the step's screen. Missing if the app doesn't know this kind of step. */
  stepName?: 'INEVerifyIntervention' | 'DebitCardIntervention';
  isComplete: boolean;
  index: number;
}

interface KycState {
  /** The credentials for Onfido or Socure. They are fetched again whenever the capture screen opens. */
  onfido: OnfidoApplicant | null;
  socure: SocureKey | null;
  errorMessage: string;
  isAwaitingNetworkRequest: boolean;
  /** Whether the back end is still checking a verification that the user has just finished. */
  freezeVerification: boolean;
  /** The steps in the order in which the back end has sent them. Their `index` isn't used for sorting. */
  processedVerificationSteps: ProcessedVerificationStep[];
  /** Whether the user is finishing a purchase that they started before the sign-up. */
  inPostMarketplaceSignupPath: boolean | null;
  /** The result of the latest verification. Null if the user hasn't sent any documents. */
  userVerificationStatus: UserVerificationStatus | null;
}

declare module '#/core/state' {
  interface RootState {
    kyc: KycState;
  }
}

const STEP_NAMES = {ID: 'INEVerifyIntervention', CARD: 'DebitCardIntervention'} as const;

const initialState: KycState = {
  onfido: null,
  socure: null,
  errorMessage: '',
  isAwaitingNetworkRequest: false,
  freezeVerification: false,
  processedVerificationSteps: [],
  inPostMarketplaceSignupPath: null,
  userVerificationStatus: null,
};

const processStep = ({index, isComplete, type}: VerificationStep): ProcessedVerificationStep => ({
  stepName: STEP_NAMES[type],
  isComplete,
  index,
});

export const kycReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setOnfidoState, setField('onfido'))
    .addCase(actions.setSocureState, setField('socure'))
    .addCase(actions.startBlockingNetworkRequestAction, state => {
      state.isAwaitingNetworkRequest = true;
    })
    .addCase(actions.finishBlockingNetworkRequestAction, state => {
      state.isAwaitingNetworkRequest = false;
    })
    .addCase(actions.setFreezeVerification, setField('freezeVerification'))
    .addCase(processVerificationSteps, (state, {payload}) => {
      state.processedVerificationSteps = reuseUnchangedParts(
        original(state)?.processedVerificationSteps,
        (payload ?? []).map(processStep),
      );
    })
    .addCase(actions.stepCompleted, (state, {payload: place}) => {
      const step = state.processedVerificationSteps[place];
      if (step) {
        step.isComplete = true;
      }
    })
    .addCase(actions.setUpdatePostMarketplaceSignupPath, setField('inPostMarketplaceSignupPath'))
    .addCase(actions.setUpdateIdVerificationStatus, setField('userVerificationStatus'))
    .addCase(
      actions.finishIdentityVerification,
      setFieldTo('userVerificationStatus', {verificationStatus: null}),
    )
    .addCase(actions.setErrorMessage, setField('errorMessage'))
    .addCase(actions.removeErrorMessage, setFieldTo('errorMessage', ''))
    // Clear the old credentials, which may belong to another user, or to an account that is being recovered.
    .addMatcher(
      isAnyOf(
        actions.createOnfidoApplicant,
        actions.createOnfidoApplicantForAccountRecovery,
        actions.getSocureKey,
      ),
      state => {
        state.onfido = null;
        state.socure = null;
      },
    );
});
