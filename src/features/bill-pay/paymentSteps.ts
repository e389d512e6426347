import {getErrorMessage} from '#/api/requests';
import {call, put} from '#/core/effects';
import type {RootState} from '#/core/state';
import {clearErrorMessage} from '#/features/onboarding/actions';
import * as actions from './actions';

export const getBillPayment = ({billPayment}: RootState) => billPayment;

/** Whether the person has confirmed the loan, and nothing about it can be changed any more. */
export const getIsBeingPaid = ({billPayment}: RootState): boolean =>
  billPayment.isAwaitingNetworkRequest && Boolean(billPayment.createBillPayLoanResponse);

export function* showMessage(error: unknown) {
  yield* put(actions.updateErrorMessage(getErrorMessage(error)));
}

/** Work that the payment screen waits for, and on which a failure is told. */
export function* withBusyMark(
  work: () => Generator,
  tellFailure: (error: unknown) => Generator = showMessage,
) {
  yield* put(actions.startBlockingNetworkRequest());
  yield* put(clearErrorMessage());
  try {
    yield* call(work);
  } catch (error) {
    yield* call(tellFailure, error);
  } finally {
    yield* put(actions.finishBlockingNetworkRequest());
  }
}
