import type {RootState} from '#/core/state';
import {storeReference} from '#/core/storeReference';
import {
  createVerificationCodeForAccountRecovery,
  getCurpExistsForAccountRecoveryV2,
} from './accountRecovery';
import {updateAddress} from './addresses';
import {getBillPaymentOptions} from './billPay';
import {makeUrl} from './endpoints';
import {postSocureVerification} from './identityVerification';
import {createCheckout} from './inStore';
import {confirmDirectLoan, getRefinancingPaymentOptions} from './loans';
import {getPastPayments, getTransactionPage} from './payments';
import {getUnderwritingState} from './signup';
import type {LoanInfo} from './types/loanOffer';
import {activatePhysicalCard, orderPhysicalCardWithPinBlock} from './useEverywhere';

const fetchMock = jest.fn();

beforeAll(() => {
  global.fetch = fetchMock;
  storeReference.set({getState: () => ({auth: {}}) as RootState, dispatch: () => {}});
});

beforeEach(() => {
  fetchMock.mockReset();
  fetchMock.mockResolvedValue({status: 200, ok: true, headers: new Map(), text: async () => ''});
});

const phoneNumber = {number: '+525512345678', countryIso2: 'MX'};
const loanInfo: LoanInfo = {loanUuid: 'loan', breakdown: [], schedule: [], notes: ['First note']};
const cashLoan = {loanInfo: {...loanInfo, notes: []}, responseText: JSON.stringify({loanInfo})};
const orderFor = (name: string) => () =>
  orderPhysicalCardWithPinBlock({address: {street: 'Roma'}, name, pin: '1234'});

/** Returns the sent request as "METHOD path", and its body. */
function readSentRequest() {
  const [url, {method, body}] = fetchMock.mock.calls[0];
  return {request: `${method} ${url.replace(makeUrl(''), '')}`, body: body && JSON.parse(body)};
}

test.each<[string, () => Promise<unknown>]>([
  ['GET profile/loan-application/state?', getUnderwritingState],
  ['GET v2/app/repayment/past-payments?', getPastPayments],
  ['GET refinancing-plan/payment-options/', getRefinancingPaymentOptions],
  ['GET transactions', () => getTransactionPage()],
  ['GET transactions?cursor=a%2Fb', () => getTransactionPage('a/b')],
  [
    'GET bills/payment-options/bill?amountE5=1250000&currencyCode=MXN&quantity=2',
    () => getBillPaymentOptions('bill', {currencyCode: 'MXN', amountE5: 1250000}, 2),
  ],
  ['GET recovery/curp/A%2FB%3F/exists', () => getCurpExistsForAccountRecoveryV2('A/B?')],
])('the request %s is sent without a body', async (request, call) => {
  await call();
  expect(readSentRequest()).toEqual({request, body: undefined});
});

test.each<[string, () => Promise<unknown>, object]>([
  [
    'POST socure/start-verification/a%2Fb',
    () => postSocureVerification('a/b'),
    {documentUuid: 'a/b'},
  ],
  [
    'POST recovery/phone/send-sms-code',
    () => createVerificationCodeForAccountRecovery(phoneNumber),
    {phoneNumber},
  ],
  [
    'PUT address/home',
    () => updateAddress({uuid: 'home', street: 'Roma'}),
    {address: {uuid: 'home', street: 'Roma'}, role: 'DELIVERY'},
  ],
  ['PUT direct-loan', () => confirmDirectLoan(cashLoan), loanInfo],
  ['PUT direct-loan', () => confirmDirectLoan(cashLoan, 'card'), {...loanInfo, cardUuid: 'card'}],
  [
    'POST use-everywhere/physical-card/order',
    orderFor('Ana María de la Luz'),
    {
      address: {street: 'Roma'},
      potentialNameOnCard: {firstName: 'Ana', lastName: 'María'},
      pin: '1234',
    },
  ],
  [
    'POST use-everywhere/physical-card/order',
    orderFor('Ana'),
    {address: {street: 'Roma'}, potentialNameOnCard: {firstName: 'Ana'}, pin: '1234'},
  ],
  [
    'PUT use-everywhere/physical-card/activate',
    () => activatePhysicalCard('4000 0000 0000 0002'),
    {cardNumber: '4000000000000002'},
  ],
])('the request %s is sent with its body', async (request, call, body) => {
  await call();
  expect(readSentRequest()).toEqual({request, body});
});

test('the request for a checkout contains null members but no undefined ones', async () => {
  const order = {
    reference: 'order',
    totalAmount: {currencyCode: 'MXN', amount: '19990'},
    purchaseDetails: null,
  };
  await createCheckout({order, merchantUuid: 'shop', isInStoreTTP: undefined});
  expect(fetchMock.mock.calls[0][1].body).toBe(JSON.stringify({order, merchantUuid: 'shop'}));
});
