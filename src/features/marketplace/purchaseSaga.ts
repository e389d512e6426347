import * as addressesApi from '#/api/addresses';
import {isRefusal, UnexpectedError} from '#/api/errors';
import * as api from '#/api/marketplace';
import {MarketplaceApiClient} from '#/api/marketplaceClient';
import {apiSaga, requireResponse} from '#/api/requests';
import type {AddressMX} from '#/api/types/address';
import type {CommerceAddress, CommerceCart} from '#/api/types/commerce';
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
  navigate,
  openBelowNextScreen,
  type RouteParams,
  type Screen,
} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {showToastUntilScreenLeft, unlessLeft, untilScreenClosed} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {canStartOperation} from '#/credit/pending-operations/canStartOperation';
import {runOperation} from '#/credit/pending-operations/runOperation';
import {describeOperation} from '#/credit/pending-operations/statusAlerts';
import {watchUnconfirmed} from '#/credit/pending-operations/watchUnconfirmed';
import {refreshCredit} from '#/credit/refreshCredit';
import {confirmedAddress, setAddress, setAddressIsLoading} from '#/features/addresses/actions';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {getAddressState, getProfileName} from '#/features/addresses/selectors';
import {translate} from '#/localisation/i18n';
import {adaptAmountStringToWire, PriceFormatter} from '#/localisation/money';
import {carryOut, showFailureOrAlert} from '#/session/carryOut';
import * as actions from './actions';
import {describeShippingAddress} from './describeShippingAddress';
import {orders} from './orders';
import {reportPurchase} from './reportProduct';
import {getMarketplace} from './selectors';

const {carts, shippingOptions} = MarketplaceApiClient;

/**
 * Returns the current cart. If the cart was already ordered, opens the user's payments and returns undefined.
 */
function* getCurrentCart(): SagaGenerator<{cartId: string; variantId: string} | undefined> {
  const {cartId, productDetails, variantId} = yield* select(getMarketplace);
  if (!variantId) {
    throw new Error('There is no cart');
  }
  if (cartId) {
    return {cartId, variantId};
  }
  const title = translate('marketplace_success_title');
  showSuccessToast({title, text: productDetails?.name});
  navigate({routeName: 'Repayment'});
}

function* requestCart(variantId: string): SagaGenerator<string> {
  const items = [{variant_id: variantId, quantity: 1}];
  return (yield* requireResponse(carts.create, {items})).cart.id;
}

/**
 * Returns the id of a cart that can be changed. If the latest change was cancelled or has failed, this is a new
 * cart with the same product, because the old request may still arrive and overwrite the user's next choice.
 *
 * If the cart was ordered, or the outcome of its order is unknown, informs the user and returns undefined.
 */
function* getOpenCartId(): SagaGenerator<string | undefined> {
  const purchase = yield* call(getCurrentCart);
  if (!purchase || !(yield* call(canStartOperation, orders, purchase.variantId))) {
    return undefined;
  }
  if (!(yield* select(getMarketplace)).isCartChanging) {
    return purchase.cartId;
  }
  const cartId = yield* call(requestCart, purchase.variantId);
  yield* put(actions.replacedCart(cartId));
  return cartId;
}

/** The names of the screens that show `errorMessage`. */
const SCREENS_WITH_MESSAGE: (string | undefined)[] = [
  'MarketplaceProductPage',
  'MarketplaceCheckout',
];

const showFailure = (error: unknown) =>
  showFailureOrAlert(
    {
      isThere: () => SCREENS_WITH_MESSAGE.includes(getCurrentScreen()?.name),
      setMessage: actions.setErrorMessage,
    },
    error,
  );

/** Runs a step of the purchase. If the user leaves the current screen first, the step is cancelled. */
const runUnlessLeft = (work: () => SagaGenerator<void>) =>
  withLoadingFlag(actions.setIsLoading, () => unlessLeft(work), showFailure);

/**
 * Puts a product variant into a new cart. Returns false if an earlier order of the same variant may have been
 * placed.
 */
function* createCart(variantId: string): SagaGenerator<boolean> {
  if (!(yield* call(canStartOperation, orders, variantId))) {
    return false;
  }
  yield* put(actions.setCartId(yield* call(requestCart, variantId)));
  yield* put(actions.setVariantId(variantId));
  return true;
}

const openAddresses = () =>
  navigate({routeName: 'Addresses', params: {addressType: AddressType.MARKETPLACE}});

function* buy({payload: {variantId}}: ReturnType<typeof actions.createCartWithVariant>) {
  yield* runUnlessLeft(function* () {
    if (yield* call(createCart, variantId)) {
      openAddresses();
    }
  });
}

function* buyWithSavedAddress({
  payload: {variantId},
}: ReturnType<typeof actions.createCartWithVariantSkipAddressScreen>) {
  let hasAddress = false;
  yield* runUnlessLeft(function* () {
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

/** Selects the first shipping option for the cart. Returns false if there is none for the cart's address. */
function* chooseShipping(cartId: string): SagaGenerator<boolean> {
  const response = yield* requireResponse(shippingOptions.listCartOptions, cartId);
  const [option] = response.shipping_options;
  if (!option) {
    return false;
  }
  yield* apiSaga(carts.addShippingMethod, cartId, option.id);
  return true;
}

/** Informs the user that the cart can't be shipped to their address. */
const showNoShippingToast = () =>
  showToastUntilScreenLeft({
    type: 'error',
    title: 'Sin opciones de envio',
    text: 'Lo sentimos mucho, de momento no tenemos envios para tu dirección',
  });

function* storeCart(cart: CommerceCart) {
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

const toWireAmount = (pesos: number) => adaptAmountStringToWire(pesos.toFixed(2), 'MXN');

/**
 * Ships the cart to an address, then fetches the total and the plans for it. Returns false if nothing ships to
 * the address.
 */
function* prepareCart(cartId: string, address: CommerceAddress): SagaGenerator<boolean> {
  yield* put(actions.setIsCartChanging(true));
  yield* apiSaga(carts.update, cartId, {shipping_address: address});
  if (!(yield* call(chooseShipping, cartId))) {
    // Let the user choose another address, because a retry would use the first saved address again.
    if (getCurrentScreen()?.name !== 'Addresses') {
      openAddresses();
    }
    yield* spawn(showNoShippingToast);
    return false;
  }
  yield* apiSaga(carts.createPaymentSessions, cartId);
  yield* apiSaga(carts.setPaymentSession, cartId);
  const {cart} = yield* requireResponse(carts.retrieve, cartId);
  const amount = toWireAmount(cart.total / 100);
  const {paymentOptions} = yield* requireResponse(api.getInAppPaymentOptions, {amount, cartId});
  yield* call(storeCart, cart);
  yield* put(actions.setPaymentOptions(paymentOptions));
  yield* put(actions.setIsCartChanging(false));
  return true;
}

/** Ships the cart to the selected address, then opens the checkout. */
function* openCheckout() {
  const {address} = yield* select(getAddressState);
  const cartId = yield* call(getOpenCartId);
  if (!cartId) {
    return;
  }
  const shippingAddress = describeShippingAddress(address);
  yield* put(actions.setShippingAddress(null));
  if (yield* call(prepareCart, cartId, shippingAddress)) {
    yield* put(actions.setShippingAddress(address));
    navigate({routeName: 'MarketplaceCheckout'});
  }
}

/** Opens the checkout. Until it is open, the loading flag keeps the user from confirming another address. */
function* prepareCheckout() {
  yield* withLoadingFlag(setAddressIsLoading, () => runUnlessLeft(openCheckout));
}

const getRequestedPlan = ({marketplace}: RootState) => marketplace.requestedPlan;

/** Returns the texts by which the user distinguishes the plans. */
const describePlan = ({subtitle, tabInstallmentLabel, title}: PaymentOption) =>
  [tabInstallmentLabel, title, subtitle].join();

/** Prepares a new cart like the one that it replaces, and selects the same plan among the new cart's plans. */
function* prepareReplacement(cartId: string, address: AddressMX | null) {
  if (yield* call(prepareCart, cartId, describeShippingAddress(address))) {
    const {paymentOptions, requestedPlan} = yield* select(getMarketplace);
    const samePlan = paymentOptions?.find(
      plan => requestedPlan && describePlan(plan) === describePlan(requestedPlan),
    );
    yield* put(samePlan ? actions.getCreateLoan(samePlan) : actions.resetLoanDetails());
  }
}

function* createLoan(plan: PaymentOption) {
  const {isCartChanging, productDetails, shippingAddress} = yield* select(getMarketplace);
  const cartId = yield* call(getOpenCartId);
  if (!cartId) {
    return;
  }
  if (isCartChanging) {
    yield* call(prepareReplacement, cartId, shippingAddress);
    return;
  }
  const response = yield* requireResponse(api.createInAppBnplLoan, {
    repaymentOptionUuid: plan.uuid,
    cartId,
    amount: toWireAmount(productDetails?.amount ?? 0),
  });
  yield* put(actions.setIsCartChanging(true));
  yield* apiSaga(carts.updatePaymentSession, cartId, response.loanInfo.loanUuid);
  yield* put(actions.setIsCartChanging(false));
  if (plan === (yield* select(getRequestedPlan))) {
    yield* put(actions.setSelectedPaymentOption(plan));
    yield* put(actions.setCreateLoanResponse(response));
  }
}

function* tryToCreateLoan(plan: PaymentOption) {
  yield* put(actions.setCreateLoanResponse(null));
  try {
    yield* call(createLoan, plan);
  } catch (error) {
    if (plan === (yield* select(getRequestedPlan))) {
      if (isRefusal(error)) {
        // Deselect the plan, because the back end would refuse it again.
        yield* put(actions.resetLoanDetails());
      }
      yield* call(showFailure, error);
    }
  }
}

/**
 * Requests a loan for the selected plan. If the user selects other plans during the request, only the last of
 * them gets a loan.
 */
function* createRequestedLoan() {
  yield* runUnlessLeft(function* () {
    let triedPlan: PaymentOption | null = null;
    let plan = yield* select(getRequestedPlan);
    while (plan && plan !== triedPlan) {
      yield* call(tryToCreateLoan, plan);
      triedPlan = plan;
      plan = yield* select(getRequestedPlan);
    }
  });
}

/**
 * Opens the receipt. Going back from it leads home, not to the checkout, where the user could order again.
 */
function openSuccess(params: RouteParams['MarketplaceSuccess']) {
  openBelowNextScreen('Home');
  navigate({routeName: 'MarketplaceSuccess', params});
}

/**
 * Orders the cart, and returns the order's number. If the cart was already ordered, returns the number of
 * that order.
 */
function* completeCart(cartId: string): SagaGenerator<number> {
  const {data} = yield* requireResponse(carts.complete, cartId);
  const {display_id: displayId} = data;
  if (!displayId) {
    // The cart may have been ordered, so `runOperation` has to look for the order.
    throw new UnexpectedError();
  }
  return displayId;
}

/**
 * Whether the current screen is the list of shipping addresses, to which the user can go back from the
 * checkout.
 */
function isAtAddress() {
  const screen = getCurrentScreen();
  const params = screen?.params as RouteParams['Addresses'] | undefined;
  return screen?.name === 'Addresses' && params?.addressType === AddressType.MARKETPLACE;
}

/**
 * Orders the cart, which makes the loan binding. Then shows the receipt, or a toast if the user has left the
 * checkout.
 */
function* placeOrder(checkout: Screen) {
  const purchase = yield* call(getCurrentCart);
  if (!purchase) {
    return;
  }
  const {cartId, variantId} = purchase;
  const marketplace = yield* select(getMarketplace);
  const {productDetails, selectedProduct, shippingAddress} = marketplace;
  const loan = marketplace.createLoanResponse?.loanInfo;
  const request = {
    id: cartId,
    subject: variantId,
    title: productDetails?.name ?? translate('marketplace_entry'),
    amount: productDetails ? PriceFormatter.format(productDetails.amount) : undefined,
    data: {loanUuid: loan?.loanUuid},
  };
  const {hasSucceeded, response} = yield* runOperation(orders, request, () => completeCart(cartId));
  yield* call(refreshCredit);
  if (!hasSucceeded) {
    return;
  }
  if (selectedProduct) {
    reportPurchase(selectedProduct, marketplace.productTotalBreakdown, response);
  }
  // `cartId` is null if the response was lost, but the order was found later.
  const {cartId: openCartId} = yield* select(getMarketplace);
  const isOpenCart = !openCartId || openCartId === cartId;
  if (isInFront(checkout) || (isOpenCart && isAtAddress())) {
    openSuccess({orderDisplayId: response, shippingAddress});
  } else {
    showSuccessToast({
      title: translate('marketplace_success_title'),
      text: describeOperation(request),
    });
    // Mark the cart as ordered, so that a checkout that is still open can't order it again.
    yield* put(actions.foundOrder(cartId));
  }
}

/**
 * Places the order. Until the request ends or the checkout closes, the user can't order again or confirm
 * another address.
 */
function* confirmLoan() {
  const purchase = {
    loadingFlag: actions.setIsLoading,
    setMessage: actions.setErrorMessage,
    hasLeft: untilScreenClosed,
  };
  yield* withLoadingFlag(setAddressIsLoading, () => carryOut(purchase, placeOrder));
}

function* shipToConfirmedAddress({
  payload: {addressType, isInCheckout},
}: ReturnType<typeof confirmedAddress>) {
  if (addressType === AddressType.MARKETPLACE) {
    yield* put(isInCheckout ? actions.setCartShippingAddress() : actions.getPaymentOptions());
  }
}

/** All steps from choosing a product to ordering it. */
export function* purchaseSaga() {
  yield* all([
    takeLeading(actions.createCartWithVariant, buy),
    takeLeading(actions.createCartWithVariantSkipAddressScreen, buyWithSavedAddress),
    takeEvery(confirmedAddress, shipToConfirmedAddress),
    takeLatest([actions.getPaymentOptions, actions.setCartShippingAddress], prepareCheckout),
    takeLeading(actions.getCreateLoan, createRequestedLoan),
    takeLeading(actions.getConfirmLoan, confirmLoan),
    watchUnconfirmed(orders),
  ]);
}
