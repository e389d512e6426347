import {createReducer} from '@reduxjs/toolkit';
import {
  type SelectedProduct,
  setMarketPlaceDeepLinkParameters,
  setSelectedProduct,
} from './actions';

export interface MarketplaceState {
  selectedProduct: SelectedProduct | null;
  selectedMarketPlaceCategory: string | null;
}

declare module '#/core/state' {
  interface RootState {
    marketplace: MarketplaceState;
  }
}

const initialState: MarketplaceState = {selectedProduct: null, selectedMarketPlaceCategory: null};

export const marketplaceReducer = createReducer(initialState, builder => {
  builder
    .addCase(setSelectedProduct, (state, {payload}) => {
      state.selectedProduct = payload;
    })
    .addCase(setMarketPlaceDeepLinkParameters, (state, {payload}) => {
      state.selectedMarketPlaceCategory = payload;
    });
});
