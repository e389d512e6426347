import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  ANDROID_PUSH_PROVISION,
  BNPL_LOAN_OTT,
  CANCEL_OTT_BLOCKING_LOAN,
  CREATE_CHECKOUT_OTT,
  CREATE_VIRTUAL_CARD,
  GET_PRE_AUTH_CARD_DETAILS,
  GET_PRE_AUTH_LOANS,
  makeUrlId,
  urlOf,
} from '#/api/endpoints';
import {
  bnplLoan,
  checkout,
  loanDetails,
  merchantDetails,
  preAuthCard,
  virtualCard,
} from '#/api/responseDefaults';
import type {
  BnplLoanRequest,
  CheckoutRequest,
  OrderPaymentOptions,
  PurchaseDetails,
  PushProvisioningData,
} from '#/api/types/inStore';
import type {LoanConfirmationRequest} from '#/api/types/loanOffer';
import type {LoanDetails} from '#/api/types/loans';

export const getMerchantDetails = (merchantUuid: string) =>
  withDefaults(merchantDetails, shortTimeout.get(urlOf`v3/app/merchant/${merchantUuid}/details`));

export const createCheckout = (request: CheckoutRequest) =>
  withDefaults(checkout, shortTimeout.post(CREATE_CHECKOUT_OTT, request));

export const getOrderPaymentOptions = (checkoutToken: string) =>
  shortTimeout.get<OrderPaymentOptions>(makeUrlId('v2/order/payment-options', checkoutToken));

export const createBnplLoan = (request: BnplLoanRequest) =>
  withDefaults(bnplLoan, shortTimeout.post(BNPL_LOAN_OTT, request));

export const confirmBnplLoan = (request: LoanConfirmationRequest) =>
  TavuApiClient.put(BNPL_LOAN_OTT, request);

export const createVirtualCard = (orderUuid: string) =>
  withDefaults(virtualCard, TavuApiClient.post(CREATE_VIRTUAL_CARD, {orderUuid}));

export const updatePurchaseDetails = (orderUuid: string, details: PurchaseDetails) =>
  TavuApiClient.put(makeUrlId('purchase-details', orderUuid), details);

export const cancelBlockingOTTLoan = () =>
  TavuApiClient.put(CANCEL_OTT_BLOCKING_LOAN, undefined, 'CANCEL_BLOCKING_OTT_LOAN');

export const assignRefundToLoan = (refundUuid: string, loanUuid: string) =>
  TavuApiClient.put(urlOf`virtual-card/refund/${refundUuid}/assign/${loanUuid}`);

export const getInStoreLoans = (merchantUuid: string) =>
  withDefaults<LoanDetails[]>(
    [loanDetails],
    shortTimeout.get(GET_PRE_AUTH_LOANS, {merchantUuid}, 'GET_PRE_AUTH_LOANS_REQUEST'),
  );

export const getPreAuthCardDetails = () =>
  withDefaults(
    preAuthCard,
    shortTimeout.get(GET_PRE_AUTH_CARD_DETAILS, undefined, 'GET_PRE_AUTH_CARD_DETAILS'),
  );

export const getPushProvisioningData = (tokenizableCardUuid: string) =>
  TavuApiClient.post<PushProvisioningData>(ANDROID_PUSH_PROVISION, {tokenizableCardUuid});
