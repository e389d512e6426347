import {NoResponseError} from '#/api/errors';
import * as api from '#/api/inStore';
import {apiSaga, requireResponse} from '#/api/requests';
import {bootstrap} from '#/api/session';
import type {BootstrapPayload} from '#/api/types/bootstrap';
import {all, call, put, select, takeLeading} from '#/core/effects';
import {goBackFrom, type Screen} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {canStartOperation} from '#/credit/pending-operations/canStartOperation';
import {loans} from '#/credit/pending-operations/loans';
import type {OperationKind} from '#/credit/pending-operations/operations';
import {runOperation} from '#/credit/pending-operations/runOperation';
import {watchUnconfirmed} from '#/credit/pending-operations/watchUnconfirmed';
import {refreshCredit} from '#/credit/refreshCredit';
import {translate} from '#/localisation/i18n';
import {carryOut} from '#/session/carryOut';
import * as actions from './actions';
import {finishInBackground} from './purchaseSteps';
import {getUnassignedRefunds} from './selectors';

const findRefund = (payload: BootstrapPayload | null, refundUuid: string) =>
  payload?.unassignedRefundsWarning?.unassignedRefundContainers?.find(
    ({key}) => key === refundUuid,
  );

/** Assignments of refunds to loans. Their `id` is the refund's uuid. */
const refunds: OperationKind = {
  ...loans,
  name: 'refund',
  isIdempotent: false,
  // Assigning a refund creates no loan that could be reported to analytics.
  onSuccess: undefined,
  *fetchStatus({id}) {
    const payload = yield* requireResponse(bootstrap);
    if (!payload.user) {
      // An incomplete payload doesn't show whether the refund is still unassigned.
      throw new NoResponseError();
    }
    return findRefund(payload, id) ? 'notFound' : 'succeeded';
  },
  open: (refund, hasSucceeded) =>
    loans.open({...refund, id: refund.data?.loanUuid ?? ''}, hasSucceeded),
};

function* assignRefund(
  {payload: {loanUuid, refundUuid}}: ReturnType<typeof actions.assignVirtualCardRefundToLoan>,
  screen: Screen,
) {
  const payload = yield* select((state: RootState) => state.bootstrap.payload);
  const refund = findRefund(payload, refundUuid);
  const loan = refund?.unassignedRefundLoans.find(({loanDetails}) => loanDetails.key === loanUuid);
  if (!(yield* call(canStartOperation, refunds, refundUuid))) {
    return;
  }
  const request = {
    id: refundUuid,
    subject: refundUuid,
    title: translate('pending_refunds_refund', {merchantName: loan?.loanDetails.title ?? ''}),
    amount: refund?.amount.displayValue,
    data: {loanUuid},
  };
  const {hasSucceeded} = yield* runOperation(refunds, request, () =>
    apiSaga(api.assignRefundToLoan, refundUuid, loanUuid),
  );
  if (hasSucceeded) {
    yield* put(actions.assignedRefund(refundUuid));
  }
  yield* call(refreshCredit);
  if (hasSucceeded) {
    goBackFrom(screen);
    const hasMore = (yield* select(getUnassignedRefunds)).length > 0;
    showSuccessToast({
      title: translate('pending_refunds_assigned', {
        refundAmount: refund?.amount.displayValue ?? '',
        title: loan?.loanDetails.title ?? '',
      }),
      // Mention the remaining refunds, because the banner for the next refund looks the same.
      text: hasMore ? translate('pending_refunds_more') : undefined,
    });
  }
}

/** Assigns each refund to the purchase that the user selects. This lowers the debt for that purchase. */
export function* refundSaga() {
  yield* all([
    takeLeading(actions.assignVirtualCardRefundToLoan, action =>
      carryOut(finishInBackground, screen => assignRefund(action, screen)),
    ),
    call(watchUnconfirmed, refunds),
  ]);
}
