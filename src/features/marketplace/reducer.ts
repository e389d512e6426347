import {createReducer, isAnyOf} from '@reduxjs/toolkit';
import type {AddressMX} from '#/api/types/address';
import type {PaymentOption} from '#/api/types/loanOffer';
import type {InAppLoan} from '#/api/types/marketplace';
import {setField, setFieldTo} from '#/core/setField';
import {deleteAddress, updateAddress} from '#/features/addresses/actions';
import {authenticateMarketplace} from '#/session/featureActions';
import * as actions from './actions';

export interface OrderToReport {
  product: actions.SelectedProduct;
  totals: actions.ProductTotalBreakdown | null;
}

interface MarketplaceState {
  isLoading: boolean;
  accessToken: string | null;
  /** Whether the marketplace was asked for a token and didn't give one. */
  isAccessRefused: boolean;
  selectedProduct: actions.SelectedProduct | null;
  /** The uuids of the products that were on screen, in the order in which each first was. */
  productImpressions: string[];
  selectedMarketPlaceCategory: string | null;

  // The purchase at hand.
  errorMessage: string;
  /** Null once its order turned out to be placed. */
  cartId: string | null;
  variantId: string | null;
  /** What is in the cart. Another product may be selected by now. */
  productInCart: actions.SelectedProduct | null;
  productDetails: actions.ProductDetails | null;
  /** Null while nobody can tell what it costs to send the cart, or whether it can be sent. */
  shippingAddress: AddressMX | null;
  productTotalBreakdown: actions.ProductTotalBreakdown | null;
  /** What the same cart came to at the address before. */
  formerTotalBreakdown: actions.ProductTotalBreakdown | null;
  paymentOptions: PaymentOption[] | null;
  /** The plan chosen last, whose loan may still be loading. */
  wantedPlan: PaymentOption | null;
  /** The plan that `createLoanResponse` belongs to. */
  selectedPaymentOption: PaymentOption | null;
  createLoanResponse: InAppLoan | null;
  /** What was ordered, by its cart. Null once analytics has heard of it. */
  orders: Record<string, OrderToReport | null>;

  /** Null until it has been read from the phone. */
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
  variantId: null,
  productInCart: null,
  productDetails: null,
  shippingAddress: null,
  productTotalBreakdown: null,
  formerTotalBreakdown: null,
  paymentOptions: null,
  wantedPlan: null,
  selectedPaymentOption: null,
  createLoanResponse: null,
  orders: {},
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
      state.productInCart = state.selectedProduct;
      state.shippingAddress = null;
      state.productTotalBreakdown = null;
    })
    .addCase(actions.setVariantId, setField('variantId'))
    .addCase(actions.getConfirmLoan, state => {
      const {cartId, productInCart: product, productTotalBreakdown: totals} = state;
      if (cartId && product) {
        state.orders[cartId] = {product, totals};
      }
    })
    .addCase(actions.reportedOrder, (state, {payload}) => {
      state.orders[payload] = null;
    })
    .addCase(actions.foundOrder, (state, {payload}) => {
      state.cartId = state.cartId === payload ? null : state.cartId;
    })
    .addCase(actions.setShippingAddress, setField('shippingAddress'))
    .addCase(actions.setProductTotalBreakdown, (state, {payload}) => {
      state.formerTotalBreakdown = state.productTotalBreakdown;
      state.productTotalBreakdown = payload;
    })
    .addCase(actions.setProductDetails, setField('productDetails'))
    .addCase(actions.setPaymentOptions, (state, {payload}) => {
      state.paymentOptions = payload;
      state.selectedPaymentOption = null;
    })
    .addCase(actions.getCreateLoan, setField('wantedPlan'))
    .addCase(actions.setSelectedPaymentOption, setField('selectedPaymentOption'))
    .addCase(actions.setCreateLoanResponse, setField('createLoanResponse'))
    .addCase(actions.resetLoanDetails, state => {
      state.wantedPlan = null;
      state.errorMessage = '';
      state.createLoanResponse = null;
    })
    .addCase(actions.setCreditInfoDrawerShowed, setField('creditInfoDrawerShowed'))
    // The cart would still go to the address as it was.
    .addMatcher(isAnyOf(deleteAddress, updateAddress), (state, {payload}) => {
      const uuid = typeof payload === 'string' ? payload : payload.uuid;
      if (state.shippingAddress?.uuid === uuid) {
        state.shippingAddress = null;
      }
    });
});
