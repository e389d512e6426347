import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  GET_BATCH_FINANCING_PAYMENT_OPTIONS,
  GET_UE_DETAILS,
  makeUrlId,
  UE_ALL_TRANSACTIONS,
  UE_BATCH_LOAN,
  UE_CARDHOLDER_NAMES,
  UE_CHANGE_PIN,
  UE_CONTRACT,
  UE_CREATE_ACCOUNT,
  UE_CREATE_VIRTUAL_CARD,
  UE_LOAN,
  UE_ORDER_PHYSICAL_CARD,
  UE_PHYSICAL_ACTIVATE,
  UE_STATEMENTS_OVERVIEW,
  UE_TRANSACTIONS_OVERVIEW,
  urlOf,
} from '#/api/endpoints';
import {
  allTransactions,
  batchFinancingOffer,
  batchLoanConfirmation,
  batchLoanOffer,
  cardholderNames,
  cardPaymentOptions,
  cardTransactionDetails,
  loanOffer,
  recentStatements,
  statementDetails,
  statementDetailsV2,
  transactionsOverview,
  useEverywhereDetails,
} from '#/api/responseDefaults';
import type {CheckoutLoanRequest} from '#/api/types/loanOffer';
import type {PhysicalCardOrder, UseEverywhereContractDetails} from '#/api/types/useEverywhere';
import {readDigits} from '#/localisation/typedText';

export const getUseEverywhereContract = () =>
  shortTimeout.get<UseEverywhereContractDetails>(UE_CONTRACT);

export const createUseEverywhereAccount = () => TavuApiClient.post(UE_CREATE_ACCOUNT);

export const createUseEverywhereVirtualCard = () => TavuApiClient.post(UE_CREATE_VIRTUAL_CARD);

export const getUseEverywhereDetails = () =>
  withDefaults(useEverywhereDetails, shortTimeout.get(GET_UE_DETAILS, undefined, 'GET_UE_DETAILS'));

export const lockVirtualCard = (cardKey: string) =>
  TavuApiClient.put(urlOf`use-everywhere/card/${cardKey}/lock`);

export const unLockVirtualCard = (cardKey: string) =>
  TavuApiClient.put(urlOf`use-everywhere/card/${cardKey}/unlock`);

export const requestNewCard = (cardKey: string) =>
  TavuApiClient.put(urlOf`use-everywhere/card/${cardKey}/request`);

export const getAvailableCardholderNames = () =>
  withDefaults(cardholderNames, shortTimeout.get(UE_CARDHOLDER_NAMES));

export const orderPhysicalCardWithPinBlock = ({address, name, pin}: PhysicalCardOrder) => {
  const [firstName, lastName] = name.trim().split(/\s+/);
  const potentialNameOnCard = {firstName, lastName};
  return TavuApiClient.post(UE_ORDER_PHYSICAL_CARD, {address, potentialNameOnCard, pin});
};

export const changePhysicalCardPin = (pin: string) => TavuApiClient.put(UE_CHANGE_PIN, {pin});

/** Activates a physical card. `cardNumber` may contain spaces. */
export const activatePhysicalCard = (cardNumber: string) =>
  TavuApiClient.put(
    UE_PHYSICAL_ACTIVATE,
    {cardNumber: readDigits(cardNumber)},
    'ACTIVATE_PHYSICAL_CARD_REQUEST',
  );

/** Reports to the back end that the phone's wallet has accepted the card. */
export const updatePushProvisioningPayload = (cardKey: string, tokenId: string) =>
  TavuApiClient.post(urlOf`provision/${cardKey}/response`, {
    wasSuccess: true,
    devicePlatform: 'ANDROID',
    tokenId,
  });

export const getTransactionsOverview = () =>
  withDefaults(transactionsOverview, shortTimeout.get(UE_TRANSACTIONS_OVERVIEW));

/**
 * Fetches all purchases with the card. No screen uses this request, because the card's tab shows an overview.
 */
export const getAllTransactions = () =>
  withDefaults(allTransactions, shortTimeout.get(UE_ALL_TRANSACTIONS));

export const getTransactionDetails = (transactionUuid: string) =>
  withDefaults(
    cardTransactionDetails,
    shortTimeout.get(makeUrlId('use-everywhere/transaction/details', transactionUuid)),
  );

export const getRecentStatements = () =>
  withDefaults(recentStatements, shortTimeout.get(UE_STATEMENTS_OVERVIEW));

export const getStatementDetails = (statementUuid: string) =>
  withDefaults(
    statementDetails,
    shortTimeout.get(makeUrlId('use-everywhere/statement-details', statementUuid)),
  );

export const getUseEverywhereTransactionDetailsV2 = (statementUuid: string) =>
  withDefaults(
    statementDetailsV2,
    shortTimeout.get(urlOf`use-everywhere/statement-details/${statementUuid}/v2`),
  );

export const getFinanceStatementDetails = (statementUuid: string) =>
  withDefaults(
    batchFinancingOffer,
    shortTimeout.get(urlOf`use-everywhere/statement-details/${statementUuid}/finance`),
  );

export const getUEPaymentOptions = (transactionUuid: string) =>
  withDefaults(
    cardPaymentOptions,
    shortTimeout.get(urlOf`use-everywhere/transaction/${transactionUuid}/payment-options`),
  );

export const useEverywhereCreateLoan = (request: CheckoutLoanRequest) =>
  withDefaults(loanOffer, shortTimeout.post(UE_LOAN, request));

export const useEverywhereConfirmLoan = (loanUuid: string) =>
  TavuApiClient.put(UE_LOAN, {loanUuid});

export const getBatchPaymentOptions = (transactionUuids: string[]) =>
  withDefaults(
    cardPaymentOptions,
    shortTimeout.post(GET_BATCH_FINANCING_PAYMENT_OPTIONS, {transactionUuids}),
  );

export const useEverywhereCreateBatchLoan = (request: CheckoutLoanRequest) =>
  withDefaults(batchLoanOffer, shortTimeout.post(UE_BATCH_LOAN, request));

export const useEverywhereConfirmBatchLoan = (batchTransactionUuid: string) =>
  withDefaults(batchLoanConfirmation, TavuApiClient.put(UE_BATCH_LOAN, {batchTransactionUuid}));
