import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  CARDS,
  CARDS_PAYMENT,
  CARDS_V2,
  GET_LATE_FEE_PROTECTION_DETAILS,
  GET_UE_STATEMENT,
  LINK_CARD_TO_LOAN,
  MAKE_PAYMENT_DETAILS,
  makeUrlId,
  OPT_IN_LATE_FEE_PROTECTION,
  OPT_OUT_LATE_FEE_PROTECTION,
  PAST_PAYMENTS,
  TRANSACTIONS,
  UPCOMING_PAYMENTS,
} from '#/api/endpoints';
import {
  cardPayment,
  lateFeeProtectionDetails,
  pastPayments,
  paymentCard,
  paymentDetails,
  paymentHeader,
  statementDue,
  transactionPage,
  upcomingPayments,
} from '#/api/responseDefaults';
import type {CardLink, CardPaymentRequest, PaymentCard} from '#/api/types/payments';

export const getPastPayments = () =>
  withDefaults(pastPayments, shortTimeout.get(PAST_PAYMENTS, {}, 'PAST_PAYMENTS_REQUEST'));

export const getUpcomingPayments = () =>
  withDefaults(
    upcomingPayments,
    shortTimeout.get(UPCOMING_PAYMENTS, undefined, 'GET_UPCOMING_PAYMENTS'),
  );

export const getMakePaymentDetails = () =>
  withDefaults(
    paymentHeader,
    shortTimeout.get(MAKE_PAYMENT_DETAILS, undefined, 'GET_MAKE_PAYMENT_DETAILS_REQUEST'),
  );

export const getUseEverywhereStatement = () =>
  withDefaults(statementDue, shortTimeout.get(GET_UE_STATEMENT));

export const getUpcomingPayment = (paymentKey: string) =>
  withDefaults(
    paymentDetails,
    shortTimeout.get(
      makeUrlId('loan/upcoming-payment', paymentKey),
      undefined,
      'GET_UPCOMING_PAYMENT',
    ),
  );

export const getPastPayment = (paymentKey: string) =>
  withDefaults(
    paymentDetails,
    shortTimeout.get(makeUrlId('loan/past-payment', paymentKey), undefined, 'GET_PAST_PAYMENT'),
  );

/** Fetches a page of all purchases and payments. No screen uses this request yet. */
export const getTransactionPage = (cursor?: string | null) =>
  withDefaults(
    transactionPage,
    shortTimeout.get(TRANSACTIONS, cursor ? {cursor} : undefined, 'TRANSACTIONS_REQUEST'),
  );

export const getCards = () =>
  withDefaults<PaymentCard[]>([paymentCard], shortTimeout.get(CARDS, undefined, 'GET_CARDS'));

export const createCardV2 = (card: object) =>
  withDefaults(paymentCard, TavuApiClient.post(CARDS_V2, card, 'CREATE_CARD_REQUEST'));

export const makePayment = (request: CardPaymentRequest) =>
  withDefaults(cardPayment, TavuApiClient.post(CARDS_PAYMENT, request, 'CARD_MAKE_PAYMENT'));

export const linkCardToLoan = (link: CardLink) =>
  TavuApiClient.post(LINK_CARD_TO_LOAN, link, 'LINK_CARD_TO_LOAN_REQUEST');

export const removePaymentMethod = (cardUuid: string) =>
  TavuApiClient.delete(makeUrlId('cards', cardUuid), 'REMOVE_PAYMENT_METHOD');

export const getLateFeeProtectionDetails = () =>
  withDefaults(
    lateFeeProtectionDetails,
    shortTimeout.get(GET_LATE_FEE_PROTECTION_DETAILS, undefined, 'LATE_FEE_PROTECTION_GET_DETAILS'),
  );

export const optInLateFeeProtection = (cardUuid: string) =>
  TavuApiClient.post(OPT_IN_LATE_FEE_PROTECTION, {cardUuid}, 'LATE_FEE_PROTECTION_OPT_IN');

export const optOutLateFeeProtection = () =>
  TavuApiClient.post(OPT_OUT_LATE_FEE_PROTECTION, undefined, 'LATE_FEE_PROTECTION_OPT_OUT');
