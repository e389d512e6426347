import * as addressesApi from '#/api/addresses';
import {ApiError, isRefusal} from '#/api/errors';
import * as api from '#/api/marketplace';
import {MarketplaceApiClient} from '#/api/marketplaceClient';
import {apiSaga, requireResponse} from '#/api/requests';
import type {CommerceCart} from '#/api/types/commerce';
import type {PaymentOption} from '#/api/types/loanOffer';
import {
  all,
  call,
  put,
  type SagaGenerator,
  select,
  spawn,
  takeEvery,
  takeLatest,
  takeLeading,
} from '#/core/effects';
import {
  getCurrentScreen,
  isInFront,
  layUnderneath,
  navigate,
  type RouteParams,
  type Screen,
} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {hideToasts, showSuccessToast, showToast, type Toast} from '#/core/toasts';
import {unlessLeft, untilScreenClosed, untilScreenLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {
  canStartOperation,
  runOperation,
  watchUnconfirmed,
} from '#/credit/pending-operations/runOperation';
import {readDebt} from '#/credit/readDebt';
import {refreshCredit} from '#/credit/refreshCredit';
import {confirmedAddress, setAddress, setAddressIsLoading} from '#/features/addresses/actions';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {getAddressState, getProfileName} from '#/features/addresses/selectors';
import {translate} from '#/localisation/i18n';
import {adaptAmountStringToWire, PriceFormatter} from '#/localisation/money';
import {carryOut, showFailureOrAlert} from '#/session/carryOut';
import * as actions from './actions';
import {describeShippingAddress} from './describeShippingAddress';
import {orderReports} from './orderReports';
import {orders} from './orders';
import {getMarketplace} from './selectors';

const {carts, shippingOptions} = MarketplaceApiClient;

/** The cart, and what is in it. If its order turned out to be placed, this leads there instead. */
function* getPurchase(): SagaGenerator<{cartId: string; variantId: string} | undefined> {
  const {cartId, productDetails, variantId} = yield* select(getMarketplace);
  if (cartId) {
    return {cartId, variantId: variantId ?? cartId};
  }
  if (!variantId) {
    throw new Error('There is no cart');
  }
  const title = translate('marketplace_success_title');
  showSuccessToast({title, text: productDetails?.name});
  navigate({routeName: 'Repayment'});
}

/** The cart, to be changed. Missing while its order may have been placed: the person has been told. */
function* getOpenCartId(): SagaGenerator<string | undefined> {
  const purchase = yield* call(getPurchase);
  return purchase && (yield* call(canStartOperation, orders, purchase.variantId))
    ? purchase.cartId
    : undefined;
}

/** The screens that show why a step failed. */
const SCREENS_WITH_MESSAGE: (string | undefined)[] = [
  'MarketplaceProductPage',
  'MarketplaceCheckout',
];

const showFailure = (error: unknown) =>
  showFailureOrAlert(
    {
      about: translate('ui_error'),
      isThere: () => SCREENS_WITH_MESSAGE.includes(getCurrentScreen()?.name),
      setMessage: actions.setErrorMessage,
    },
    error,
  );

/** Does what leads on from the current screen, unless the user leaves that. */
const leadOn = (work: () => SagaGenerator<void>) =>
  withLoadingFlag(actions.setIsLoading, () => unlessLeft(work), showFailure);

/** Gives false while an earlier order for the same may have been placed. */
function* createCart(variantId: string): SagaGenerator<boolean> {
  if (!(yield* call(canStartOperation, orders, variantId))) {
    return false;
  }
  const answer = yield* requireResponse(carts.create, {
    items: [{variant_id: variantId, quantity: 1}],
  });
  yield* put(actions.setCartId(answer.cart.id));
  yield* put(actions.setVariantId(variantId));
  return true;
}

const openAddresses = () =>
  navigate({routeName: 'Addresses', params: {addressType: AddressType.MARKETPLACE}});

function* buy({payload: {variantId}}: ReturnType<typeof actions.createCartWithVariant>) {
  yield* leadOn(function* () {
    if (yield* call(createCart, variantId)) {
      openAddresses();
    }
  });
}

function* buyWithSavedAddress({
  payload: {variantId},
}: ReturnType<typeof actions.createCartWithVariantSkipAddressScreen>) {
  let hasAddress = false;
  yield* leadOn(function* () {
    if (!(yield* call(createCart, variantId))) {
      return;
    }
    const {addresses} = yield* requireResponse(addressesApi.getAddresses);
    const address = addresses[0]?.address;
    if (!address) {
      openAddresses();
      return;
    }
    const addressedTo = address.addressedTo || (yield* select(getProfileName));
    yield* put(setAddress({...address, addressedTo}));
    hasAddress = true;
  });
  if (hasAddress) {
    yield* put(actions.getPaymentOptions());
  }
}

/** Returns whether the cart can be shipped to its address. */
function* chooseShipping(cartId: string): SagaGenerator<boolean> {
  const answer = yield* requireResponse(shippingOptions.listCartOptions, cartId);
  const [option] = answer.shipping_options;
  if (!option) {
    return false;
  }
  yield* apiSaga(carts.addShippingMethod, cartId, option.id);
  return true;
}

/** Until the person leaves the address: elsewhere it would lie over a button. */
function* tellNoShipping() {
  const toast: Toast = {
    type: 'error',
    title: 'Sin opciones de envio',
    text: 'Lo sentimos mucho, de momento no tenemos envios para tu dirección',
  };
  showToast(toast);
  yield* call(untilScreenLeft);
  hideToasts(toast);
}

function* keepCart(cart: CommerceCart) {
  yield* put(
    actions.setProductTotalBreakdown({
      shippingTaxtTotal: cart.shipping_tax_total,
      shippingTotal: cart.shipping_total,
      taxTotal: cart.tax_total,
      subTotal: cart.subtotal,
      total: cart.total,
      discountTotal: cart.discount_total,
    }),
  );
  const name = cart.items.map(({title}) => title).join(', ');
  const imageUrl = cart.items[0]?.thumbnail;
  yield* put(actions.setProductDetails({amount: cart.total / 100, name, imageUrl}));
}

const onWire = (pesos: number) => adaptAmountStringToWire(pesos.toFixed(2), 'MXN');

/** An address decides what the cart costs, and whether it can be ordered at all. */
function* openCheckout() {
  const cartId = yield* call(getOpenCartId);
  if (!cartId) {
    return;
  }
  const {address} = yield* select(getAddressState);
  const shippingAddress = describeShippingAddress(address);
  yield* put(actions.setShippingAddress(null));
  yield* apiSaga(carts.update, cartId, {shipping_address: shippingAddress});
  if (!(yield* call(chooseShipping, cartId))) {
    // A saved address that was taken without asking would be taken again.
    if (getCurrentScreen()?.name !== 'Addresses') {
      openAddresses();
    }
    yield* spawn(tellNoShipping);
    return;
  }
  yield* apiSaga(carts.createPaymentSessions, cartId);
  yield* apiSaga(carts.setPaymentSession, cartId);
  const {cart} = yield* requireResponse(carts.retrieve, cartId);
  const amount = onWire(cart.total / 100);
  const {paymentOptions} = yield* requireResponse(api.getInAppPaymentOptions, {amount, cartId});
  yield* call(keepCart, cart);
  yield* put(actions.setPaymentOptions(paymentOptions));
  yield* put(actions.setShippingAddress(address));
  navigate({routeName: 'MarketplaceCheckout'});
}

/** While the cart is sent to an address, no other one can be confirmed. */
function* prepareCheckout() {
  yield* withLoadingFlag(setAddressIsLoading, () => leadOn(openCheckout));
}

const getWantedPlan = ({marketplace}: RootState) => marketplace.wantedPlan;

function* createLoan(plan: PaymentOption) {
  const cartId = yield* call(getOpenCartId);
  if (!cartId) {
    return;
  }
  const {productDetails} = yield* select(getMarketplace);
  const answer = yield* requireResponse(api.createInAppBnplLoan, {
    repaymentOptionUuid: plan.uuid,
    cartId,
    amount: onWire(productDetails?.amount ?? 0),
  });
  yield* apiSaga(carts.updatePaymentSession, cartId, answer.loanInfo.loanUuid);
  if (plan === (yield* select(getWantedPlan))) {
    yield* put(actions.setSelectedPaymentOption(plan));
    yield* put(actions.setCreateLoanResponse(answer));
  }
}

function* tryToCreateLoan(plan: PaymentOption) {
  yield* put(actions.setCreateLoanResponse(null));
  try {
    yield* call(createLoan, plan);
  } catch (error) {
    if (plan === (yield* select(getWantedPlan))) {
      if (isRefusal(error)) {
        // The same plan would be refused again.
        yield* put(actions.resetLoanDetails());
      }
      yield* call(showFailure, error);
    }
  }
}

/** Creates one loan at a time. If further plans are chosen meanwhile, only the last gets one. */
function* createWantedLoan() {
  yield* withLoadingFlag(actions.setIsLoading, function* () {
    let triedPlan: PaymentOption | null = null;
    let plan = yield* select(getWantedPlan);
    while (plan && plan !== triedPlan) {
      yield* call(tryToCreateLoan, plan);
      triedPlan = plan;
      plan = yield* select(getWantedPlan);
    }
  });
}

/** Going back must lead home, not to a checkout that could order again. */
function openSuccess(params: RouteParams['MarketplaceSuccess']) {
  layUnderneath('Home');
  navigate({routeName: 'MarketplaceSuccess', params});
}

/** Returns the number of the order that the cart becomes, or has already become. */
function* completeCart(cartId: string): SagaGenerator<number> {
  const {data} = yield* requireResponse(carts.complete, cartId);
  const {display_id: displayId} = data;
  if (!displayId) {
    // It has remained a cart.
    throw new ApiError('No order', false, undefined, undefined, 'marketplace_order_declined');
  }
  yield* put(actions.placedOrder({cartId, displayId}));
  return displayId;
}

/** Whether the person has gone back to the address of a purchase, from where an order can't go on. */
function isAtAddress() {
  const screen = getCurrentScreen();
  const params = screen?.params as RouteParams['Addresses'] | undefined;
  return screen?.name === 'Addresses' && params?.addressType === AddressType.MARKETPLACE;
}

/** The loan only becomes binding when its cart is ordered. */
function* order(checkout: Screen) {
  const purchase = yield* call(getPurchase);
  if (!purchase) {
    return;
  }
  const {cartId, variantId} = purchase;
  const {createLoanResponse, productDetails, productInCart} = yield* select(getMarketplace);
  const loan = createLoanResponse?.loanInfo;
  const product = productDetails?.name;
  const request = {
    id: cartId,
    subject: variantId,
    title: product ?? translate('marketplace_entry'),
    amount: productDetails ? PriceFormatter.format(productDetails.amount) : undefined,
    facts: {
      ...(loan && {loanUuid: loan.loanUuid}),
      ...(productInCart && {productUuid: productInCart.uuid}),
    },
  };
  const {hasSucceeded, response} = yield* runOperation(orders, request, () => completeCart(cartId));
  yield* call(refreshCredit);
  if (!hasSucceeded) {
    return;
  }
  // There is no cart any more once its order was found.
  const {cartId: openCartId} = yield* select(getMarketplace);
  const isOpenCart = !openCartId || openCartId === cartId;
  if (isInFront(checkout) || (isOpenCart && isAtAddress())) {
    openSuccess({orderDisplayId: response, product, ...(loan && readDebt(loan))});
  } else {
    showSuccessToast({title: translate('marketplace_success_title'), text: product});
    // Its checkout may still be open.
    yield* put(actions.foundOrder(cartId));
  }
}

/** While its checkout waits for it, nothing else is ordered, nor sent elsewhere. */
function* confirmLoan() {
  const {productDetails} = yield* select(getMarketplace);
  const purchase = {
    loadingFlag: actions.setIsLoading,
    about: productDetails?.name,
    onFailure: showFailure,
    hasLeft: untilScreenClosed,
  };
  yield* withLoadingFlag(setAddressIsLoading, () => carryOut(purchase, order));
}

function* useConfirmedAddress({
  payload: {addressType, isInCheckout},
}: ReturnType<typeof confirmedAddress>) {
  if (addressType === AddressType.MARKETPLACE) {
    yield* put(isInCheckout ? actions.setCartShippingAddress() : actions.getPaymentOptions());
  }
}

/** From a product to its order. */
export function* purchaseSaga() {
  yield* all([
    takeLeading(actions.createCartWithVariant, buy),
    takeLeading(actions.createCartWithVariantSkipAddressScreen, buyWithSavedAddress),
    takeEvery(confirmedAddress, useConfirmedAddress),
    takeLatest([actions.getPaymentOptions, actions.setCartShippingAddress], prepareCheckout),
    takeLeading(actions.getCreateLoan, createWantedLoan),
    takeLeading(actions.getConfirmLoan, confirmLoan),
    watchUnconfirmed(orders),
    orderReports(),
  ]);
}
