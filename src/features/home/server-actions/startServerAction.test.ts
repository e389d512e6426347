import type {ReferralContactRecord} from '#/api/types/referrals';
import {navigationRef} from '#/core/navigation';
import {setContacts} from '#/features/referrals/actions';
import {attribution} from '#/platform/attribution';
import {settings} from '#/platform/settings';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {startServerAction} from './startServerAction';

const store = createSignedInStore();

const appLinkAddress = settings.linkAddress;
const openLink = jest.spyOn(attribution, 'openLink').mockResolvedValue();
const openPage = jest.spyOn(window, 'open').mockReturnValue({} as Window);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  document.body.replaceChildren();
  backEnd.open();
});

test.each([
  ['ACCOUNT', 'Account'],
  ['FINANCE_USE_EVERYWHERE_TXN', 'use-everywhere/transaction/uuid/payment-options'],
  ['GO_TO_CASH_REWARD_SCREEN', 'CashRewardScreen'],
  ['GO_TO_LATE_FEE_PROTECTION', 'LateFeeProtection'],
  ['GO_TO_LOAN_DETAILS', 'loan/details/uuid/v2'],
  ['GO_TO_MARKETPLACE', 'MarketplaceHomeScreenV2'],
  ['GO_TO_PAST_PAYMENT', 'loan/past-payment/uuid'],
  ['GO_TO_REFERRALS_REWARDS_SCREEN', 'ReferralsRewards'],
  ['GO_TO_REFERRALS_SENT_INVITATIONS', 'ReferralsSentInvitations'],
  ['GO_TO_REFINANCE_LOAN_PLAN', 'LoanRefinancingPaymentOptions'],
  ['GO_TO_REPAYMENT', 'Repayment'],
  ['GO_TO_SETTINGS', 'ContactPermissions'],
  ['GO_TO_UE_STATEMENT', 'use-everywhere/statement-details/uuid'],
  ['GO_TO_UNASSIGNED_REFUNDS', 'UnassignedRefunds'],
  ['GO_TO_UPCOMING_PAYMENT', 'loan/upcoming-payment/uuid'],
  [
    'GO_TO_USE_EVERYWHERE_TXN',
    'UseEverywhereTransactionDetails',
    'use-everywhere/transaction/details/uuid',
  ],
  ['GO_TO_VIP_PLUS_BENEFITS', 'VipPlusSubscribe'],
  ['HOME', 'Home'],
  ['PHYSICAL_CARD_ACTIVATE', 'UseEverywherePhysicalCardActivate'],
  ['PHYSICAL_CARD_SHIPPING_DETAILS', 'UseEverywhereDeliveryDetails'],
  ['RATE_APP_DECLINE', 'app-rating/prompt'],
  ['REPAY_LOAN', 'MakePaymentSingleOption'],
  ['REPAYMENT', 'Repayment'],
  ['SEE_ALL_UE_STATEMENT', 'UseEverywhereStatements'],
  ['SEND_VERIFICATION_EMAIL', 'Home', 'email/send-verification'],
  ['VERIFY_IDENTITY', 'InterventionEntry'],
])('the action %s opens or requests %s', async (type, ...effects) => {
  appNavigator.open('Start');
  startServerAction({action: {type, payload: 'uuid'}});
  await wait();
  expect([...appNavigator.opened, ...backEnd.requests.map(({path}) => path)]).toEqual(effects);
});

test.each([
  ['   ', null, null],
  [null, null, null],
  [` ${appLinkAddress}a b `, `${appLinkAddress}a b`, null],
  [`https://a.example/?to=${appLinkAddress}x`, null, `https://a.example/?to=${appLinkAddress}x`],
  ['https://a.example/años 1%20%25', null, 'https://a.example/a%C3%B1os%201%20%25'],
])(
  'the address %j opens in the app if it is a Tavu link, and in the browser otherwise',
  (payload, link, page) => {
    startServerAction({action: {type: 'OPEN_URL', payload}});
    expect(openLink.mock.calls).toEqual(link ? [[link]] : []);
    expect(openPage.mock.calls.map(([address]) => address)).toEqual(page ? [page] : []);
  },
);

test('the screen that requests access to the contacts is skipped once they have been read', () => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
  store.dispatch(gotBootstrapResponse({userProfile: {hasReferralsV2: true}}));
  startServerAction({action: {type: 'GO_TO_REFERRALS'}});
  store.dispatch(setContacts({contacts: [{phoneNumber: '5512345678'} as ReferralContactRecord]}));
  startServerAction({action: {type: 'GO_TO_REFERRALS'}});
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(['ContactPermissions', 'ReferralsV2']);
});

test('an unknown type of action shows an alert', () => {
  const action = {type: 'open_url', payload: 'https://a.example/'};
  startServerAction({action});
  expect(readAlert()).toMatch('not handled');
  expect(openPage).not.toHaveBeenCalled();
});
