import {createReducer} from '@reduxjs/toolkit';
import type {LoanInfo} from '#/api/types/loanOffer';
import type {VipPlusConfirmation, VipPlusContainer} from '#/api/types/vipPlus';
import {updateField} from '#/core/reuseUnchangedParts';
import {setField} from '#/core/setField';
import * as actions from './actions';

interface VipPlusState {
  /** The offer to subscribe to VIP Plus. Null or undefined if the bootstrap payload contains none. */
  container: VipPlusContainer | null | undefined;
  /** The offer for the loan that pays for the VIP Plus subscription. */
  createLoanResponse: LoanInfo | null;
  isLoading: boolean;
  confirmLoanResponse: VipPlusConfirmation | null;
}

declare module '#/core/state' {
  interface RootState {
    vipPlus: VipPlusState;
  }
}

const initialState: VipPlusState = {
  container: null,
  createLoanResponse: null,
  isLoading: false,
  confirmLoanResponse: null,
};

export const vipPlusReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setUpdateContainer, updateField('container'))
    .addCase(actions.setCreateLoanResponse, setField('createLoanResponse'))
    .addCase(actions.setIsLoading, setField('isLoading'))
    .addCase(actions.setConfirmLoanResponse, setField('confirmLoanResponse'));
});
