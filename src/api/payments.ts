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
} from '#/api/blanks';
import {soon, TavuApiClient} from '#/api/client';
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
import {withBlank} from '#/api/fillIn';
import type {
  CardLink,
  CardPaymentRequest,
  LateFeeProtectionDetails,
  PastPayments,
  PaymentCard,
  PaymentDetails,
  PaymentHeader,
  ThreeDSecureDetails,
  TransactionPage,
  UpcomingPayments,
  UseEverywhereStatement,
} from '#/api/types/payments';

export const getPastPayments = () =>
  withBlank(
    pastPayments,
    TavuApiClient.get<PastPayments>(PAST_PAYMENTS, {}, 'PAST_PAYMENTS_REQUEST', soon),
  );

export const getUpcomingPayments = () =>
  withBlank(
    upcomingPayments,
    TavuApiClient.get<UpcomingPayments>(
      UPCOMING_PAYMENTS,
      undefined,
      'GET_UPCOMING_PAYMENTS',
      soon,
    ),
  );

export const getMakePaymentDetails = () =>
  withBlank(
    paymentHeader,
    TavuApiClient.get<PaymentHeader>(
      MAKE_PAYMENT_DETAILS,
      undefined,
      'GET_MAKE_PAYMENT_DETAILS_REQUEST',
      soon,
    ),
  );

export const getUseEverywhereStatement = () =>
  withBlank(
    statementDue,
    TavuApiClient.get<UseEverywhereStatement>(GET_UE_STATEMENT, undefined, undefined, soon),
  );

export const getUpcomingPayment = (paymentKey: string) =>
  withBlank(
    paymentDetails,
    TavuApiClient.get<PaymentDetails>(
      makeUrlId('loan/upcoming-payment', paymentKey),
      undefined,
      'GET_UPCOMING_PAYMENT',
      soon,
    ),
  );

export const getPastPayment = (paymentKey: string) =>
  withBlank(
    paymentDetails,
    TavuApiClient.get<PaymentDetails>(
      makeUrlId('loan/past-payment', paymentKey),
      undefined,
      'GET_PAST_PAYMENT',
      soon,
    ),
  );

export const getTransactionPage = (cursor?: string | null) =>
  withBlank(
    transactionPage,
    TavuApiClient.get<TransactionPage>(
      TRANSACTIONS,
      cursor ? {cursor} : undefined,
      'TRANSACTIONS_REQUEST',
      soon,
    ),
  );

export const getCards = () =>
  withBlank([paymentCard], TavuApiClient.get<PaymentCard[]>(CARDS, undefined, 'GET_CARDS', soon));

export const createCardV2 = (card: object) =>
  withBlank(paymentCard, TavuApiClient.post<PaymentCard>(CARDS_V2, card, 'CREATE_CARD_REQUEST'));

export const makePayment = (request: CardPaymentRequest) =>
  withBlank(
    cardPayment,
    TavuApiClient.post<ThreeDSecureDetails>(CARDS_PAYMENT, request, 'CARD_MAKE_PAYMENT'),
  );

export const linkCardToLoan = (link: CardLink) =>
  TavuApiClient.post(LINK_CARD_TO_LOAN, link, 'LINK_CARD_TO_LOAN_REQUEST');

export const removePaymentMethod = (cardUuid: string) =>
  TavuApiClient.delete(makeUrlId('cards', cardUuid), 'REMOVE_PAYMENT_METHOD');

export const getLateFeeProtectionDetails = () =>
  withBlank(
    lateFeeProtectionDetails,
    TavuApiClient.get<LateFeeProtectionDetails>(
      GET_LATE_FEE_PROTECTION_DETAILS,
      undefined,
      'LATE_FEE_PROTECTION_GET_DETAILS',
      soon,
    ),
  );

export const optInLateFeeProtection = (cardUuid: string) =>
  TavuApiClient.post(OPT_IN_LATE_FEE_PROTECTION, {cardUuid}, 'LATE_FEE_PROTECTION_OPT_IN');

export const optOutLateFeeProtection = () =>
  TavuApiClient.post(OPT_OUT_LATE_FEE_PROTECTION, undefined, 'LATE_FEE_PROTECTION_OPT_OUT');
