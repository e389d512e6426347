import {shortTimeout, TavuApiClient} from '#/api/client';
import {GET_ACTIVE_TRANSACTION_BLOCKING_ACTION, urlOf} from '#/api/endpoints';
import type {ActiveTransactionBlockingAction} from '#/api/types/transactionBlocking';

/** Fails with the status 404 if nothing blocks the user's next loan. */
export const getActiveTransactionBlockingAction = () =>
  shortTimeout.get<ActiveTransactionBlockingAction>(
    GET_ACTIVE_TRANSACTION_BLOCKING_ACTION,
    undefined,
    'GET_ACTIVE_TRANSACTION_BLOCKING_ACTION',
  );

export const sendTransactionBlockingActionVerificationCode = (actionUuid: string) =>
  TavuApiClient.post(urlOf`user/transaction-blocking-actions/${actionUuid}/code/send`);

export const verifyTransactionBlockingActionVerificationCode = (actionUuid: string, code: string) =>
  TavuApiClient.put(urlOf`user/transaction-blocking-actions/${actionUuid}/code/confirm`, {code});
