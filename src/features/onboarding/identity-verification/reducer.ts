import {createReducer, original} from '@reduxjs/toolkit';
import type {VerificationStep} from '#/api/types/bootstrap';
import {keepEqualParts} from '#/core/keepEqualParts';
import {processVerificationSteps} from '#/session/handover';
import {setFreezeVerification} from './actions';

export interface ProcessedVerificationStep {
  /** The route of the screen that handles the step. The app has none for a kind it doesn't know. */
  stepName?: 'INEVerifyIntervention' | 'DebitCardIntervention';
  isComplete: boolean;
  index: number;
}

export interface KycState {
  /** A verification was finished a moment ago, and the back end is still looking at it. */
  freezeVerification: boolean;
  /** In the order of the back end; `index` plays no part in it. */
  processedVerificationSteps: ProcessedVerificationStep[];
}

declare module '#/core/state' {
  interface RootState {
    kyc: KycState;
  }
}

const STEP_NAMES = {ID: 'INEVerifyIntervention', CARD: 'DebitCardIntervention'} as const;

const initialState: KycState = {freezeVerification: false, processedVerificationSteps: []};

const processStep = ({index, isComplete, type}: VerificationStep): ProcessedVerificationStep => ({
  stepName: STEP_NAMES[type],
  isComplete,
  index,
});

export const kycReducer = createReducer(initialState, builder => {
  builder
    .addCase(setFreezeVerification, (state, {payload}) => {
      state.freezeVerification = payload;
    })
    .addCase(processVerificationSteps, (state, {payload}) => {
      state.processedVerificationSteps = keepEqualParts(
        original(state)?.processedVerificationSteps,
        (payload ?? []).map(processStep),
      );
    });
});
