import {createReducer} from '@reduxjs/toolkit';
import type {PaymentOption} from '#/api/types/loanOffer';
import {setSelectedPaymentOption} from '#/features/in-store/ott/actions';
import * as actions from './actions';

export interface MarketplaceState {
  isLoading: boolean;
  accessToken: string | null;
  selectedProduct: actions.SelectedProduct | null;
  selectedPaymentOption: PaymentOption | null;
  selectedMarketPlaceCategory: string | null;
  marketplaceLoanDetails: actions.MarketplaceLoanDetails | null;
}

declare module '#/core/state' {
  interface RootState {
    marketplace: MarketplaceState;
  }
}

const initialState: MarketplaceState = {
  isLoading: false,
  accessToken: null,
  selectedProduct: null,
  selectedPaymentOption: null,
  selectedMarketPlaceCategory: null,
  marketplaceLoanDetails: null,
};

export const marketplaceReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setIsLoading, (state, {payload}) => {
      state.isLoading = payload;
    })
    .addCase(actions.setAccessToken, (state, {payload}) => {
      state.accessToken = payload;
    })
    .addCase(actions.setSelectedProduct, (state, {payload}) => {
      state.selectedProduct = payload;
    })
    .addCase(setSelectedPaymentOption, (state, {payload}) => {
      state.selectedPaymentOption = payload ?? null;
    })
    .addCase(actions.setMarketPlaceDeepLinkParameters, (state, {payload}) => {
      state.selectedMarketPlaceCategory = payload;
    })
    .addCase(actions.setLoanDetails, (state, {payload}) => {
      state.marketplaceLoanDetails = payload;
    })
    .addCase(actions.resetMarketplaceLoanDetails, state => {
      state.marketplaceLoanDetails = null;
    });
});
