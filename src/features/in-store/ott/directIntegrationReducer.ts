import {createReducer} from '@reduxjs/toolkit';
import type {Icon, MobileInjectionParameters} from '#/api/types/home';
import {updateMerchantDetails} from './actions';

/** The merchant that was opened last. */
interface DirectIntegrationState {
  url: string;
  name: string;
  /** Whether the merchant is paid with a one-time card. */
  isOTT: boolean;
  productIcon: Icon | null;
  mobileInjectionParameters?: MobileInjectionParameters | null;
  /** The link that opens the merchant's own app. */
  deepLinkUrl?: string | null;
}

declare module '#/core/state' {
  interface RootState {
    directIntegration: DirectIntegrationState;
  }
}

const initialState: DirectIntegrationState = {url: '', name: '', isOTT: false, productIcon: null};

export const directIntegrationReducer = createReducer(initialState, builder => {
  builder.addCase(updateMerchantDetails, (_state, {payload}) => ({
    url: payload.url,
    name: payload.merchantName,
    isOTT: payload.isOTT,
    productIcon: payload.icon ?? null,
    mobileInjectionParameters: payload.mobileInjectionParameters,
    deepLinkUrl: payload.deepLinkUrl,
  }));
});
