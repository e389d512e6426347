import {MarketplaceApiClient} from '#/api/marketplaceClient';
import type {AddressMX} from '#/api/types/address';
import {onNavigationChange} from '#/core/navigation';
import {confirmedAddress, setAddress} from '#/features/addresses/actions';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {fastClock} from '#/testing/fastClock';
import type {Pick} from '#/testing/randomWalks';
import {FATE_NAMES, type FateName, sandbox} from '#/testing/sandbox';
import {confirm, simulate, simulation} from '#/testing/simulation';
import {titleOf} from '../../../sandbox/ledger/describe';
import {accountOf} from '../../../sandbox/ledger/ledger';
import {cartOf, describeCart} from '../../../sandbox/market/carts';
import * as marketplace from './actions';

/*
 * Random walks of a user who orders products in the marketplace. They change their mind about the product, the
 * address and the plan, and any request of the purchase can get lost.
 */

const VARIANTS: Record<string, string> = {
  headphones: 'variant_audifonos-grillo_1',
  ball: 'variant_balon-relampago_1',
};
/** The postal codes of the addresses. Shipping to the second one is more expensive. */
const POSTAL_CODES = ['06700', '22010'];
const PLANS = [0, 1];

const CART = 'POST commerce/store/carts/:cartId';
const REQUESTS: Record<string, string> = {
  order: `${CART}/complete`,
  addProduct: 'POST commerce/store/carts',
  ship: CART,
  chooseShipping: `${CART}/shipping-methods`,
  borrow: 'POST loan/in-app-bnpl',
  payWithLoan: `${CART}/payment-sessions/tavu`,
};

const CHANGES = Object.keys(REQUESTS).filter(name => name !== 'order');

const choosePurchase = (pick: Pick) =>
  `${pick(['headphones', 'headphones', 'ball'])} ${pick(POSTAL_CODES)} ${pick(PLANS)}`;

const dispatch = (action: {type: string}) => simulation.store.dispatch(action);
const getPurchase = () => simulation.store.getState().marketplace;

/** Dispatches an action, and waits for the back end's responses. */
function load(action: {type: string}) {
  dispatch(action);
  return fastClock.wait(0.5);
}

const makeAddress = (postalCode: string): AddressMX => ({
  uuid: postalCode,
  addressedTo: 'Ana Ramírez',
  street: 'Calle Jacarandas',
  buildingNumber: '12',
  postalCode,
});

const describeOrder = (
  product: string,
  postalCode: string | null | undefined,
  plan: string | undefined,
  pesos: number,
) => `order of ${product} to ${postalCode}: ${plan}, total ${pesos}`;

const isAt = (screenName: string) => appNavigator.screenName === screenName;

/** Whether the purchase starts with the first saved address. Then the list of addresses opens above the checkout. */
const skipsAddresses = () => getPurchase().variantId === VARIANTS.ball;

let openProduct: string;

async function buy(product: string) {
  const isPageOpen = isAt('MarketplaceProductPage') && openProduct === product;
  if (isPageOpen && getPurchase().isLoading) {
    return;
  }
  if (!isPageOpen) {
    appNavigator.goTo('MarketplaceSearch');
    appNavigator.goTo('MarketplaceProductPage');
    openProduct = product;
  }
  const createCart =
    product === 'ball'
      ? marketplace.createCartWithVariantSkipAddressScreen
      : marketplace.createCartWithVariant;
  await load(createCart({variantId: VARIANTS[product] ?? ''}));
}

async function ship(postalCode: string) {
  if (!isAt('Addresses')) {
    appNavigator.goTo('Addresses', {
      addressType: AddressType.MARKETPLACE,
      isInCheckout: skipsAddresses(),
    });
  }
  if (!simulation.store.getState().address.isLoading) {
    dispatch(setAddress(makeAddress(postalCode)));
    await load(
      confirmedAddress({addressType: AddressType.MARKETPLACE, isInCheckout: skipsAddresses()}),
    );
  }
}

async function choosePlan(index: number) {
  const {createLoanResponse, isLoading, paymentOptions, requestedPlan} = getPurchase();
  const plan = paymentOptions?.[index];
  const isLocked = isLoading && createLoanResponse;
  const isChosen = plan === requestedPlan && (createLoanResponse || isLoading);
  if (plan && !isLocked && !isChosen) {
    await load(marketplace.getCreateLoan(plan));
  }
}

/** The product that the user has ordered last. */
let latest = '';

async function placeOrder() {
  const {
    cartId,
    createLoanResponse,
    isLoading,
    productDetails: product,
    requestedPlan,
    shippingAddress,
  } = getPurchase();
  if (cartId && shippingAddress && createLoanResponse && product && !isLoading && !readAlert()) {
    latest = product.name;
    confirm({
      form: describeOrder(
        product.name,
        shippingAddress.postalCode,
        requestedPlan?.title,
        product.amount,
      ),
      name: product.name,
    });
    await load(marketplace.getConfirmLoan());
  }
}

const steps = {
  async order(request: string, fate: string, product: string, postalCode: string, plan: string) {
    sandbox.fates = {[REQUESTS[request] ?? '']: fate as FateName};
    const {cartId, shippingAddress} = getPurchase();
    const isInPurchase = isAt('Addresses') || isAt('MarketplaceCheckout');
    if (!isInPurchase || !cartId || getPurchase().variantId !== VARIANTS[product]) {
      await buy(product);
    }
    if (isAt('Addresses') && skipsAddresses() && shippingAddress?.postalCode === postalCode) {
      // The user goes back, because they want to keep the address.
      appNavigator.goTo('MarketplaceCheckout');
    }
    if (
      isAt('Addresses') ||
      (isAt('MarketplaceCheckout') && shippingAddress?.postalCode !== postalCode)
    ) {
      await ship(postalCode);
    }
    if (isAt('MarketplaceCheckout')) {
      await choosePlan(Number(plan));
      await placeOrder();
    }
  },

  /** Presses the button of the checkout again. */
  async orderAgain(fate: string) {
    sandbox.fates = {[`${CART}/complete`]: fate as FateName};
    if (isAt('MarketplaceCheckout')) {
      await placeOrder();
    }
  },
};

let start = 0;

function listDone() {
  if (getPurchase().isLoading || simulation.store.getState().address.isLoading) {
    simulation.addFault('The checkout is still loading');
  }
  return accountOf(sandbox.user)
    .loans.filter(({madeAt, marketplaceCartId}) => marketplaceCartId && madeAt.getTime() >= start)
    .map(loan => {
      const cart = cartOf(sandbox.user, loan.marketplaceCartId);
      const pesos = describeCart(cart).total / 100;
      return describeOrder(cart.title, cart.address?.postal_code, titleOf(loan), pesos);
    });
}

/** Clears the loan when the user leaves the checkout, like its screen. */
function watchCheckout() {
  let wasOpen = false;
  onNavigationChange(() => {
    const isOpen = isAt('MarketplaceCheckout');
    if (wasOpen && !isOpen) {
      dispatch(marketplace.resetLoanDetails());
    }
    wasOpen = isOpen;
  });
}

test('after random walks, exactly the orders that the user has confirmed were placed', async () => {
  watchCheckout();
  await simulate({
    steps,
    topics: [
      pick =>
        pick([
          `order order ${pick(FATE_NAMES)} ${choosePurchase(pick)}`,
          `order ${pick(CHANGES)} ${pick(['late', 'hanging', 'slow'])} ${choosePurchase(pick)}`,
          `order ${pick(CHANGES)} late ${choosePurchase(pick)}`,
          `orderAgain ${pick(FATE_NAMES)}`,
        ]),
    ],
    prepare() {
      start = Date.now();
      MarketplaceApiClient.forgetAccessToken();
    },
    formerFaults: [['order order late headphones 06700 0', 'wait 20', 'orderAgain refused']],
    listDone,
    readErrors: () => ({order: getPurchase().errorMessage}),
    clearErrors: () => dispatch(marketplace.setErrorMessage('')),
    readSuccess: () => latest,
  });
});
