import type {BootstrapPayload} from '#/api/types/bootstrap';
import type {MerchantDetails} from '#/api/types/inStore';
import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import {getFailure, recordsChanged} from '#/core/cachedRecords';
import {cameToFront} from '#/core/cameToFront';
import {navigationRef} from '#/core/navigation';
import {restartedAfterCrash} from '#/core/restartedAfterCrash';
import {hostToasts} from '#/core/toasts';
import {loadedPendingOperations} from '#/credit/pending-operations/pendingOperations';
import {findSignedPurchase} from '#/credit/pending-operations/signedPurchases';
import {attribution} from '#/platform/attribution';
import {crashReports} from '#/platform/crashReports';
import {notificationPermission} from '#/platform/notificationPermission';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {pressInAlert, readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from './actions';
import {findShopCard, getUnassignedRefunds} from './selectors';

const CHECKOUT_PATH = 'checkout/ott/order';
const LOAN_PATH = 'bnpl-order-loan';
const CARD_PATH = 'virtual-card/create';
const LOAN_DETAILS_PATH = 'loan/details/loan/v2';

const card = {cardNumber: '5200 8282 8282 8210', validDate: '12/29', cvv2: '737', name: 'Ana'};
const loanInfo = {loanUuid: 'loan', breakdown: [], schedule: [], notes: []} as LoanInfo;
const plan = (uuid: string, details: Partial<PaymentOption> = {}) =>
  ({uuid, isUpfrontPaymentRequired: false, isAutopayRequired: false, ...details}) as PaymentOption;

const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
const dispatch = jest.spyOn(navigationRef, 'dispatch').mockImplementation();
const checkPermission = jest.spyOn(notificationPermission, 'check');

let openRoutes: string[];

beforeEach(() => {
  jest.useFakeTimers();
  openRoutes = ['Home', 'MerchantIntegration', 'OTTFlow'];
  navigationRef.current = {addListener() {}} as never;
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({key: 'step', name: 'Step'});
  jest
    .spyOn(navigationRef, 'getRootState')
    .mockImplementation(
      () => ({key: 'root', routes: openRoutes.map(name => ({key: name, name}))}) as never,
    );
  navigate.mockClear();
  dispatch.mockClear();
  checkPermission.mockReset().mockResolvedValue('granted');
  localStorage.clear();
  document.body.replaceChildren();
  backEnd.open();
  backEnd.responses['device/state'] = {};
  backEnd.responses[LOAN_PATH] = {body: {loanInfo, orderUuid: 'order'}};
  backEnd.responses[CARD_PATH] = {body: card};
  mockPlans('token', plan('a'), plan('b'));
});

afterEach(() => jest.useRealTimers());

function mockPlans(checkoutToken: string, ...paymentOptions: PaymentOption[]) {
  backEnd.responses[CHECKOUT_PATH] = {body: {checkoutToken}};
  backEnd.responses[`v2/order/payment-options/${checkoutToken}`] = {
    body: {isApproved: true, paymentOptions},
  };
}

const openedRoutes = () => navigate.mock.calls.map(([name]) => name as unknown as string);
const countSignedLoans = () =>
  backEnd.requests.filter(({method, path}) => method === 'PUT' && path === LOAN_PATH).length;

const countDraftedLoans = () =>
  backEnd.requests.filter(({method, path}) => method === 'POST' && path === LOAN_PATH).length;

function signIn() {
  const store = createSignedInStore();
  store.dispatch(actions.setMerchantUuid('shop'));
  return store;
}

/** Requests a loan for $500.00, which the user can then confirm. */
async function openConfirmation(chosen = plan('a')) {
  const store = signIn();
  mockPlans('token', chosen);
  store.dispatch(actions.setOrderAmount('500'));
  store.dispatch(actions.createCheckout({inStore: false}));
  await wait();
  store.dispatch(actions.setSelectedPaymentOption(chosen));
  store.dispatch(actions.createLoan({inStore: false}));
  await wait();
  return store;
}

test.each([
  ['needs no card', {}, 'OTTLoanConfirmation', undefined],
  ['starts with a payment', {isUpfrontPaymentRequired: true}, 'SetOTTLoanCard', 'debit'],
  ['is paid automatically', {isAutopayRequired: true}, 'SetOTTLoanCard', 'debit'],
])(
  'a plan that %s opens the right step, and its loan is signed',
  async (_, details, route, cardUuid) => {
    const store = await openConfirmation(plan('a', details));
    expect(openedRoutes()).toEqual(['OTTPaymentSelection', route]);
    expect(backEnd.requests.find(({path}) => path === CHECKOUT_PATH)?.body).toMatchObject({
      order: {totalAmount: {amount: '50000', currencyCode: 'MXN'}, purchaseDetails: null},
      merchantUuid: 'shop',
      isInStoreTTP: false,
    });
    expect(backEnd.requests.find(({path}) => path === LOAN_PATH)?.body).toMatchObject({
      checkoutToken: 'token',
      repaymentOptionUuid: 'a',
    });
    store.dispatch(
      actions.setSelectedDebitCard({uuid: 'debit', brand: 'Visa', lastFourDigits: '4242'}),
    );
    store.dispatch(actions.confirmLoan({inStore: false}));
    await wait();
    expect(
      backEnd.requests.find(({method, path}) => method === 'PUT' && path === LOAN_PATH)?.body,
    ).toEqual({loanUuid: 'loan', cardUuid});
    expect(backEnd.requests.find(({path}) => path === CARD_PATH)?.body).toEqual({
      orderUuid: 'order',
    });
  },
);

test("after a change of the page's total, only plans for the new total can be chosen", async () => {
  const store = signIn();
  mockPlans('old', plan('a'));
  backEnd.responses['v2/order/payment-options/old'] = {
    ...backEnd.responses['v2/order/payment-options/old'],
    delayMs: 500,
  };
  store.dispatch(actions.createCheckoutWithPresetamount('$500.00'));
  await wait();
  mockPlans('new', plan('b'));
  store.dispatch(actions.createCheckoutWithPresetamount('$1,250.00'));
  await wait(1000);
  const {checkoutToken, orderAmount, paymentOptions} = store.getState().ott;
  expect([checkoutToken, orderAmount, paymentOptions]).toEqual(['new', '125000', [plan('b')]]);

  store.dispatch(actions.setSelectedPaymentOption(plan('a')));
  store.dispatch(actions.createLoan({inStore: false}));
  await wait();
  expect(backEnd.countRequestsTo(LOAN_PATH)).toBe(0);
  expect(openedRoutes()).toEqual([]);
});

test('plans are not shown if the amount changed while they were loading', async () => {
  const store = signIn();
  store.dispatch(actions.setOrderAmount('500'));
  store.dispatch(actions.createCheckout({inStore: true}));
  store.dispatch(actions.setOrderAmount('5000'));
  await wait();
  expect(openedRoutes()).toEqual([]);
  expect(store.getState().ott).toMatchObject({
    paymentOptions: [],
    isAwaitingNetworkRequest: false,
  });
});

test('a loan is ignored if the user chose another plan during the request', async () => {
  const store = signIn();
  store.dispatch(actions.createCheckoutWithPresetamount('500'));
  await wait();
  store.dispatch(actions.setSelectedPaymentOption(plan('a')));
  store.dispatch(actions.createLoan({inStore: false}));
  store.dispatch(actions.setSelectedPaymentOption(plan('b')));
  await wait();
  expect(store.getState().ott.loanInfo).toBeUndefined();
  expect(openedRoutes()).toEqual([]);
});

test('confirming several times creates one loan and one card', async () => {
  const store = await openConfirmation();
  store.dispatch(actions.confirmLoan({inStore: false}));
  store.dispatch(actions.confirmLoan({inStore: false}));
  await wait();
  store.dispatch(actions.confirmLoan({inStore: false}));
  await wait();
  expect([countSignedLoans(), backEnd.countRequestsTo(CARD_PATH)]).toEqual([1, 1]);
  expect(store.getState().ott).toMatchObject({
    virtualCard: card,
    existingCardAmount: '50000',
    // The amount is empty again, ready for the next purchase.
    orderAmount: '',
    isAwaitingNetworkRequest: false,
  });
});

test("a pending confirmation doesn't block a purchase at another merchant", async () => {
  let leaveScreen = () => {};
  navigationRef.current = {
    addListener(_: string, listener: () => void) {
      leaveScreen = () => {
        jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({key: 'next', name: 'Home'});
        openRoutes = ['Home'];
        listener();
      };
    },
  } as never;
  const store = await openConfirmation();
  backEnd.responses[LOAN_PATH] = {status: 204, delayMs: 50_000};
  store.dispatch(actions.confirmLoan({inStore: false}));
  await wait();
  expect(store.getState().ott.isAwaitingNetworkRequest).toBe(true);

  leaveScreen();
  store.dispatch(actions.setMerchantUuid('other'));
  await wait();
  expect(store.getState().ott.isAwaitingNetworkRequest).toBe(false);
  backEnd.responses[LOAN_PATH] = {status: 204};
  store.dispatch(actions.setOrderAmount('90'));
  store.dispatch(actions.setLoanInfo({...loanInfo, loanUuid: 'next'}));
  store.dispatch(actions.confirmLoan({inStore: false}));
  await wait();
  expect(countSignedLoans()).toBe(2);
  expect(store.getState().ott).toMatchObject({virtualCard: card, existingCardAmount: '9000'});
});

/** Signs a loan for $500.00, but the request for its card fails. */
async function signWithoutCard() {
  const store = await openConfirmation();
  backEnd.responses[CARD_PATH] = {status: 400, body: {message: 'Otra vez, por favor'}};
  store.dispatch(actions.confirmLoan({inStore: false}));
  await wait();
  backEnd.responses[CARD_PATH] = {body: card};
  backEnd.responses[LOAN_DETAILS_PATH] = {body: {overview: {loanStatus: 'ACTIVE'}}};
  return store;
}

test.each([
  ['another confirmation', [actions.confirmLoan({inStore: false})]],
  ['a request for the card', [actions.getMissingCard('loan')]],
  [
    'a request for the card after a crash',
    [restartedAfterCrash(), actions.setMerchantUuid('shop'), actions.getMissingCard('loan')],
  ],
])('%s creates the missing card of a signed loan, but no second loan', async (_, nextActions) => {
  const store = await signWithoutCard();
  expect(store.getState().ott.errorMessage).toBe('Otra vez, por favor');
  expect(dispatch).not.toHaveBeenCalled();

  for (const action of nextActions) {
    store.dispatch(action);
  }
  await wait();
  expect([
    countSignedLoans(),
    backEnd.countRequestsTo(CHECKOUT_PATH),
    backEnd.countRequestsTo(CARD_PATH),
  ]).toEqual([1, 1, 2]);
  expect(store.getState().ott).toMatchObject({virtualCard: card, errorMessage: ''});
  expect(findSignedPurchase(store.getState(), 'loan')).toBeUndefined();
});

test('a card that already exists is read from its loan, not created again', async () => {
  const store = await signWithoutCard();
  const existingCard = {...card, cvv2: '111'};
  backEnd.responses[LOAN_DETAILS_PATH] = {body: {overview: {virtualCardDetails: existingCard}}};
  store.dispatch(actions.getMissingCard('loan'));
  await wait();
  expect(backEnd.countRequestsTo(CARD_PATH)).toBe(1);
  expect(store.getState().ott.virtualCard).toEqual(existingCard);
});

test.each([
  ['in a shop', true, 'MerchantIntegration', 'denied', 'OTTCardDetails'],
  ["on a merchant's page", false, 'IntegrationWebview', 'granted', undefined],
  [
    "on a merchant's page without permission for notifications",
    false,
    'IntegrationWebview',
    'denied',
    'NotificationPrompt',
  ],
  ["outside of a merchant's page", false, 'MerchantIntegration', 'blocked', 'OTTCardDetails'],
  [
    "on a phone whose permissions can't be read",
    false,
    'MerchantIntegration',
    null,
    'OTTCardDetails',
  ],
] as const)(
  'after a purchase %s, the purchase flow closes and the card is shown',
  async (...row) => {
    const [, inStore, screenBelow, permission, route] = row;
    const store = await openConfirmation();
    openRoutes = ['Home', screenBelow, 'OTTFlow'];
    if (permission) {
      checkPermission.mockResolvedValue(permission);
    } else {
      checkPermission.mockRejectedValue(new Error('No permissions'));
      jest.spyOn(crashReports, 'recordError').mockImplementation();
    }
    navigate.mockClear();
    store.dispatch(actions.confirmLoan({inStore}));
    await wait();
    expect(dispatch).toHaveBeenCalledWith(
      expect.objectContaining({type: 'POP', payload: {count: 1}, target: 'root'}),
    );
    expect(openedRoutes().at(-1)).toBe(route);
  },
);

test.each([
  ['before', 0],
  ['after', 500],
])(
  'a new card for a shop is shown, even if a list of loans without it arrives %s the card',
  async (_, delayMs) => {
    const store = await openConfirmation();
    backEnd.responses[CARD_PATH] = {body: card, delayMs: 300};
    backEnd.responses['loans/get-preauth-loans'] = {body: [], delayMs};
    store.dispatch(actions.confirmLoan({inStore: true}));
    await wait();
    store.dispatch(actions.fetchInStoreLoans({merchantUuid: 'shop'}));
    await wait(1000);
    expect(findShopCard(store.getState().ott)).toEqual({card, amount: '$500.00'});
  },
);

test("if a shop's new card can't be created, the merchant's screen opens, even if there is an earlier card", async () => {
  const store = await openConfirmation();
  store.dispatch(actions.confirmLoan({inStore: true}));
  await wait();
  store.dispatch(actions.setOrderAmount('90'));
  mockPlans('next', plan('c'));
  const nextLoan = {...loanInfo, loanUuid: 'next'};
  backEnd.responses[LOAN_PATH] = {body: {loanInfo: nextLoan, orderUuid: 'next'}};
  store.dispatch(actions.createCheckout({inStore: true}));
  await wait();
  store.dispatch(actions.setSelectedPaymentOption(plan('c')));
  store.dispatch(actions.createLoan({inStore: true}));
  await wait();
  backEnd.responses[CARD_PATH] = {status: 500};
  store.dispatch(actions.confirmLoan({inStore: true}));
  await wait();
  expect(openedRoutes().at(-1)).toBe('MerchantIntegration');
  expect(store.getState().ott.errorMessage).toBe('');
});

test.each([
  ['an earlier payment', {secondLoanIntervention: true}, 'OTTSecondLoanIntervention', ''],
  [
    'a missing step that the app cannot show',
    {loanRejectionReason: 'TXN_MODEL_BLOCKING_ACTION_REQUIRED'},
    undefined,
    'Error',
  ],
  ['another reason', {loanRejectionReason: 'OTHER', message: 'Hoy no'}, undefined, 'Hoy no'],
])('a loan that is rejected for %s gets no card', async (_, body, route, errorMessage) => {
  const store = await openConfirmation();
  navigate.mockClear();
  backEnd.responses[LOAN_PATH] = {status: 403, body};
  store.dispatch(actions.confirmLoan({inStore: false}));
  await wait();
  expect(openedRoutes()).toEqual(route ? [route] : []);
  expect(backEnd.countRequestsTo(CARD_PATH)).toBe(0);
  expect(store.getState().ott).toMatchObject({errorMessage, isAwaitingNetworkRequest: false});
});

test.each([
  ['succeeds', {status: 204}, {type: 'success', text: 'Tavu Merchant, $500.00'}],
  [
    'is rejected',
    {status: 400, body: {message: 'Hoy no'}},
    {type: 'error', title: 'Tavu Merchant, $500.00', text: 'Hoy no'},
  ],
  [
    'is rejected because of a debt',
    {status: 403, body: {secondLoanIntervention: true, message: 'Paga antes'}},
    {type: 'error', text: 'Paga antes'},
  ],
])(
  'if a purchase %s after the user has left it, only a toast appears',
  async (_, answer, toast) => {
    const show = jest.fn();
    const stop = hostToasts(show);
    const store = await openConfirmation();
    navigate.mockClear();
    backEnd.responses[LOAN_PATH] = {...answer, delayMs: 500};
    store.dispatch(actions.confirmLoan({inStore: true}));
    await wait();
    openRoutes = ['Home'];
    await wait(1000);
    expect(openedRoutes()).toEqual([]);
    expect(show.mock.calls).toEqual([[expect.objectContaining(toast)]]);
    stop();
  },
);

test("a merchant's details aren't refetched after the user has closed the merchant", async () => {
  const store = signIn();
  const DETAILS = 'v3/app/merchant/shop/details';
  backEnd.responses[DETAILS] = {status: 500, delayMs: 100};
  store.dispatch(actions.getMerchantDetails());
  expect(store.getState().ott.isAwaitingNetworkRequest).toBe(false);
  await wait(200);
  expect(store.getState().ott).toMatchObject({errorMessage: '', merchantDetails: null});
  expect(getFailure(store.getState(), 'merchant')?.canRetry).toBe(true);

  openRoutes = ['Home'];
  store.dispatch(recordsChanged(['merchant']));
  await wait();
  expect(backEnd.countRequestsTo(DETAILS)).toBe(1);
});

test("a late response with a merchant's details doesn't replace the next merchant's details", async () => {
  const store = signIn();
  backEnd.responses['v3/app/merchant/shop/details'] = {body: {appOnly: true}, delayMs: 500};
  store.dispatch(actions.getMerchantDetails());
  await wait();
  store.dispatch(actions.setMerchantUuid('other'));
  const details = {appOnly: false};
  backEnd.responses['v3/app/merchant/other/details'] = {body: details};
  store.dispatch(actions.getMerchantDetails());
  for (const pause of [50, 1000]) {
    await wait(pause);
    expect(store.getState().ott.merchantDetails).toEqual(details);
  }
});

test.each([
  ['', 204],
  [' whose outcome is unknown at first', 500],
])(
  'after cancelling an earlier purchase%s, the user can continue the current purchase',
  async (_, status) => {
    const store = signIn();
    const existingLoanBlock = {title: 'Antes'};
    store.dispatch(actions.setMerchantDetails({existingLoanBlock} as MerchantDetails));
    store.dispatch(actions.setVirtualCard(card));
    const getNextStep = () => {
      store.dispatch(actions.goToAmountEntryIfAllowed('Moda x Tavu'));
      return navigate.mock.calls.at(-1)?.[1 as never];
    };
    expect(getNextStep()).toMatchObject({screen: 'OTTExistingLoanBlock'});
    backEnd.responses['cancel-ott-loan'] = {status};
    backEnd.responses['v3/app/merchant/shop/details'] = {body: {existingLoanBlock}};
    store.dispatch(actions.cancelBlockingLoan());
    await wait(7000);
    pressInAlert('Close');
    backEnd.responses['v3/app/merchant/shop/details'] = {body: {appOnly: false}};
    store.dispatch(gotBootstrapResponse({}));
    await wait();
    expect(getNextStep()).toMatchObject({screen: 'OTTAmountEntry'});
    expect(store.getState().ott.virtualCard).toBeUndefined();
  },
);

test("an unused card also blocks the next purchase if the merchant's details arrive late", async () => {
  const store = signIn();
  const body = {existingLoanBlock: {title: 'Antes'}};
  backEnd.responses['v3/app/merchant/shop/details'] = {body, delayMs: 5000};
  store.dispatch(actions.getMerchantDetails());
  store.dispatch(actions.createCheckout({inStore: false}));
  await wait();
  store.dispatch(actions.setSelectedPaymentOption(plan('a')));
  store.dispatch(actions.createLoan({inStore: false}));
  await wait(6000);
  expect(countDraftedLoans()).toBe(0);
  expect(dispatch.mock.lastCall?.[0]).toMatchObject({
    payload: {params: {screen: 'OTTExistingLoanBlock'}},
  });
});

test("a card that the user has used in the merchant's app doesn't block the next purchase", async () => {
  const store = signIn();
  const details = 'v3/app/merchant/shop/details';
  backEnd.responses[details] = {body: {existingLoanBlock: {title: 'Antes'}}};
  store.dispatch(actions.getMerchantDetails());
  await wait();
  backEnd.responses[details] = {body: {existingLoanBlock: null}};
  store.dispatch(cameToFront());
  store.dispatch(actions.createCheckout({inStore: false}));
  await wait();
  store.dispatch(actions.setSelectedPaymentOption(plan('a')));
  store.dispatch(actions.createLoan({inStore: false}));
  await wait();
  expect(countDraftedLoans()).toBe(1);
});

test('after a cancellation, only the missing card of the cancelled purchase is no longer offered', async () => {
  const store = createSignedInStore();
  backEnd.responses['v2/app/repayment/active-and-authorized-loans'] = {body: {upcomingLoans: []}};
  const statuses = {cancelled: 'CANCELLED', paid: 'PAID'};
  const signedPurchases = Object.entries(statuses).map(([loanUuid, loanStatus]) => {
    backEnd.responses[`loan/details/${loanUuid}/v2`] = {body: {overview: {loanStatus}}};
    const purchase = {loanUuid, merchantUuid: 'shop', orderUuid: '', title: 'Shop'};
    return {...purchase, isInStore: false};
  });
  store.dispatch(loadedPendingOperations({operations: [], purchases: signedPurchases}));
  store.dispatch(actions.cancelledBlockingLoan('shop'));
  await wait();
  expect(store.getState().signedPurchases).toMatchObject([{loanUuid: 'paid'}]);
});

test.each([
  ['assigned', {status: 204}, 1, 0],
  ['assigned without a response', {status: 500}, 1, 0],
  ['rejected', {status: 400, body: {message: 'Ya no'}}, 0, 1],
])('the outcome of a refund that is %s is shown', async (_, answer, taken, alerts) => {
  jest.spyOn(navigationRef, 'canGoBack').mockReturnValue(true);
  const goBack = jest.spyOn(navigationRef, 'goBack').mockReset();
  const show = jest.fn();
  const stop = hostToasts(show);
  const store = signIn();
  const unassignedRefundContainers = ['refund', 'other'].map(key => ({
    key,
    amount: {displayValue: '$350.00'},
    unassignedRefundLoans: [{loanDetails: {key: 'loan', title: 'Moda'}}],
  }));
  const payload = {unassignedRefundsWarning: {unassignedRefundContainers}} as BootstrapPayload;
  store.dispatch(gotBootstrapResponse(payload));
  backEnd.responses['v2/bootstrap'] = {body: {user: {uuid: 'ana'}}};
  backEnd.responses['virtual-card/refund/refund/assign/loan'] = answer;
  store.dispatch(actions.assignVirtualCardRefundToLoan({refundUuid: 'refund', loanUuid: 'loan'}));
  await wait();
  expect(goBack).toHaveBeenCalledTimes(taken);
  expect(show).toHaveBeenCalledTimes(taken);
  expect(document.querySelectorAll('[role=alertdialog]')).toHaveLength(alerts);
  expect(store.getState().ott.isAwaitingNetworkRequest).toBe(false);
  stop();

  // An assigned refund stays hidden, even if the back end still lists it.
  store.dispatch(gotBootstrapResponse(payload));
  expect(getUnassignedRefunds(store.getState())).toHaveLength(2 - taken);
});

test('when an unconfirmed loan is found, it is reported to analytics and gets its card', async () => {
  const logEvent = jest.spyOn(attribution, 'logEvent').mockClear();
  const store = await openConfirmation();
  backEnd.responses[LOAN_PATH] = {status: 500};
  store.dispatch(actions.confirmLoan({inStore: false}));
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet.*\$500\.00/);
  store.dispatch(actions.createLoan({inStore: false}));
  await wait();
  expect(backEnd.countRequestsTo(CARD_PATH)).toBe(0);
  expect(countDraftedLoans()).toBe(1);

  backEnd.responses[LOAN_DETAILS_PATH] = {body: {overview: {loanStatus: 'ACTIVE'}}};
  backEnd.responses['v2/app/repayment/active-and-authorized-loans'] = {
    body: {upcomingLoans: [{loanUuid: 'loan'}]},
  };
  store.dispatch(actions.createLoan({inStore: false}));
  await wait();
  expect(logEvent.mock.calls).toEqual([['PURCHASE', expect.objectContaining({value: 500})]]);
  expect(backEnd.countRequestsTo('v2/app/repayment/past-payments')).toBe(0);
  store.dispatch(actions.confirmLoan({inStore: false}));
  await wait();
  expect(countDraftedLoans()).toBe(1);
  expect(store.getState().ott).toMatchObject({virtualCard: card, errorMessage: ''});
});

test('when an unconfirmed loan is found, the purchase flow closes', async () => {
  const store = await openConfirmation();
  backEnd.responses[LOAN_PATH] = {status: 500};
  store.dispatch(actions.confirmLoan({inStore: false}));
  await wait(7000);
  pressInAlert('Close');
  expect(dispatch).not.toHaveBeenCalled();

  backEnd.responses['v2/app/repayment/active-and-authorized-loans'] = {
    body: {upcomingLoans: [{loanUuid: 'loan'}]},
  };
  store.dispatch(gotBootstrapResponse({}));
  await wait(1000);
  expect(readAlert()).toMatch(/It was made/);
  expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({type: 'POP'}));
});

test('after a lost response, a purchase can be confirmed again, but not with another debit card', async () => {
  const store = await openConfirmation(plan('a', {isUpfrontPaymentRequired: true}));
  backEnd.responses[LOAN_PATH] = {status: 500};
  const confirmWith = async (uuid: string) => {
    store.dispatch(actions.setSelectedDebitCard({uuid, brand: 'Visa', lastFourDigits: '4242'}));
    store.dispatch(actions.confirmLoan({inStore: false}));
    await wait(7000);
    pressInAlert('Close');
    await wait();
    return countSignedLoans();
  };
  expect(await confirmWith('debit')).toBe(1);
  expect(await confirmWith('another')).toBe(1);
  expect(await confirmWith('debit')).toBe(2);
});

test('a purchase gets one card if the user requests it while the loan is still being signed', async () => {
  const store = await openConfirmation();
  backEnd.responses[LOAN_PATH] = {status: 204, delayMs: 3000};
  store.dispatch(actions.confirmLoan({inStore: false}));
  await wait();
  backEnd.responses[LOAN_DETAILS_PATH] = {body: {overview: {loanStatus: 'ACTIVE'}}};
  backEnd.responses['v2/app/repayment/active-and-authorized-loans'] = {
    body: {upcomingLoans: [{loanUuid: 'loan'}]},
  };
  store.dispatch(actions.createLoan({inStore: false}));
  await wait();
  backEnd.responses[CARD_PATH] = {body: card, delayMs: 5000};
  pressInAlert('Get my card');
  await wait(10_000);
  expect(backEnd.countRequestsTo(CARD_PATH)).toBe(1);
  expect(store.getState().ott.virtualCard).toEqual(card);
});

test('requesting the missing cards of two purchases fetches each card once', async () => {
  const store = createSignedInStore();
  const purchase = {
    merchantUuid: 'other shop',
    orderUuid: 'order',
    title: 'Shop',
    isInStore: false,
  };
  backEnd.responses[CARD_PATH] = {body: card, delayMs: 1000};
  for (const id of ['loan', 'loan2']) {
    backEnd.responses[`loan/details/${id}/v2`] = {body: {overview: {title: id}}};
  }
  store.dispatch(
    loadedPendingOperations({
      operations: [],
      purchases: ['loan', 'loan2'].map(loanUuid => ({...purchase, loanUuid})),
    }),
  );
  store.dispatch(actions.getMissingCard('loan'));
  store.dispatch(actions.getMissingCard('loan2'));
  store.dispatch(actions.getMissingCard('loan2'));
  await wait(5000);
  expect(backEnd.countRequestsTo(CARD_PATH)).toBe(2);
});
