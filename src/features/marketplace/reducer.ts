import {createReducer, isAnyOf} from '@reduxjs/toolkit';
import type {AddressMX} from '#/api/types/address';
import type {PaymentOption} from '#/api/types/loanOffer';
import type {InAppLoan} from '#/api/types/marketplace';
import {setField, setFieldTo} from '#/core/setField';
import {deleteAddress, updateAddress} from '#/features/addresses/actions';
import {authenticateMarketplace} from '#/session/featureActions';
import * as actions from './actions';

interface MarketplaceState {
  isLoading: boolean;
  accessToken: string | null;
  /** Whether the latest request for an access token has failed. */
  isAccessRefused: boolean;
  selectedProduct: actions.SelectedProduct | null;
  /** The uuids of the products that have been on screen, in the order in which they first appeared. */
  productImpressions: string[];
  selectedMarketPlaceCategory: string | null;

  // The properties from here to `createLoanResponse` belong to the current purchase.
  errorMessage: string;
  /** Null if there is no cart, or if the cart was already ordered. */
  cartId: string | null;
  /**
   * Whether the cart is being changed. Stays true if the change is cancelled or fails. Its request may then
   * still arrive, so the next change is made to a new cart.
   */
  isCartChanging: boolean;
  variantId: string | null;
  productDetails: actions.ProductDetails | null;
  /** The cart's shipping address. Null while the shipping costs to it are unknown. */
  shippingAddress: AddressMX | null;
  productTotalBreakdown: actions.ProductTotalBreakdown | null;
  paymentOptions: PaymentOption[] | null;
  /** The plan that the user selected last. The request for its loan may still be pending. */
  requestedPlan: PaymentOption | null;
  /** The plan of the loan in `createLoanResponse`. */
  selectedPaymentOption: PaymentOption | null;
  createLoanResponse: InAppLoan | null;

  /**
   * Whether the explanation of the marketplace credit was shown on this phone. Null until the app has read
   * this from storage.
   */
  creditInfoDrawerShowed: boolean | null;
}

declare module '#/core/state' {
  interface RootState {
    marketplace: MarketplaceState;
  }
}

const initialState: MarketplaceState = {
  isLoading: false,
  accessToken: null,
  isAccessRefused: false,
  selectedProduct: null,
  productImpressions: [],
  selectedMarketPlaceCategory: null,
  errorMessage: '',
  cartId: null,
  isCartChanging: false,
  variantId: null,
  productDetails: null,
  shippingAddress: null,
  productTotalBreakdown: null,
  paymentOptions: null,
  requestedPlan: null,
  selectedPaymentOption: null,
  createLoanResponse: null,
  creditInfoDrawerShowed: null,
};

export const marketplaceReducer = createReducer(initialState, builder => {
  builder
    .addCase(authenticateMarketplace, setFieldTo('isAccessRefused', false))
    .addCase(actions.setAccessToken, (state, {payload}) => {
      state.accessToken = payload;
      state.isAccessRefused = !payload;
    })
    .addCase(actions.setSelectedProduct, (state, {payload}) => {
      state.selectedProduct = payload;
      state.errorMessage = '';
    })
    .addCase(actions.addProductImpressions, (state, {payload}) => {
      state.productImpressions = [...new Set([...state.productImpressions, ...payload])];
    })
    .addCase(actions.setMarketPlaceDeepLinkParameters, setField('selectedMarketPlaceCategory'))
    .addCase(actions.setIsLoading, (state, {payload}) => {
      state.isLoading = payload;
      state.errorMessage = payload ? '' : state.errorMessage;
    })
    .addCase(actions.setErrorMessage, setField('errorMessage'))
    .addCase(actions.setCartId, (state, {payload}) => {
      state.cartId = payload;
      state.isCartChanging = false;
      state.shippingAddress = null;
      state.productTotalBreakdown = null;
    })
    .addCase(actions.replacedCart, setField('cartId'))
    .addCase(actions.setIsCartChanging, setField('isCartChanging'))
    .addCase(actions.setVariantId, setField('variantId'))
    .addCase(actions.foundOrder, (state, {payload}) => {
      state.cartId = state.cartId === payload ? null : state.cartId;
    })
    .addCase(actions.setShippingAddress, setField('shippingAddress'))
    .addCase(actions.setProductTotalBreakdown, setField('productTotalBreakdown'))
    .addCase(actions.setProductDetails, setField('productDetails'))
    .addCase(actions.setPaymentOptions, (state, {payload}) => {
      state.paymentOptions = payload;
      state.selectedPaymentOption = null;
    })
    .addCase(actions.getCreateLoan, setField('requestedPlan'))
    .addCase(actions.setSelectedPaymentOption, setField('selectedPaymentOption'))
    .addCase(actions.setCreateLoanResponse, setField('createLoanResponse'))
    .addCase(actions.resetLoanDetails, state => {
      state.requestedPlan = null;
      state.errorMessage = '';
      state.createLoanResponse = null;
    })
    .addCase(actions.setCreditInfoDrawerShowed, setField('creditInfoDrawerShowed'))
    // If the user edits or deletes the shipping address, clear it, because the cart would still be shipped to
    // the old one.
    .addMatcher(isAnyOf(deleteAddress, updateAddress), (state, {payload}) => {
      const uuid = typeof payload === 'string' ? payload : payload.uuid;
      if (state.shippingAddress?.uuid === uuid) {
        state.shippingAddress = null;
      }
    });
});
