import * as api from '#/api/inStore';
import {apiSaga, requireAnswer} from '#/api/requests';
import type {ExistingLoanBlock} from '#/api/types/inStore';
import {all, call, put, select, takeLeading} from '#/core/effects';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {refreshCredit} from '#/credit/refreshCredit';
import {followDoubts, type Kind, mayBegin, undertake} from '#/credit/under-way/undertake';
import {translate} from '#/localisation/i18n';
import {duringSession} from '#/session/duringSession';
import * as actions from './actions';
import {replaceOttFlow} from './ottFlow';
import {whileWaiting} from './purchaseSteps';
import {getFlowTitle, getOtt} from './selectors';

/** Nothing stands in the way any more. Who waits for that goes on with their purchase. */
function* goOn(merchantUuid: string) {
  yield* put(actions.cancelledBlockingLoan());
  const ott = yield* select(getOtt);
  if (ott.merchantUuid !== merchantUuid) {
    return;
  }
  if (ott.merchantDetails) {
    yield* put(actions.setMerchantDetails({...ott.merchantDetails, existingLoanBlock: null}));
  }
  if (getCurrentScreen()?.name === 'OTTExistingLoanBlock') {
    replaceOttFlow({
      screen: ott.paymentOptions.length > 0 ? 'OTTPaymentSelection' : 'OTTAmountEntry',
      title: yield* select(getFlowTitle),
    });
  }
}

/**
 * Purchases that are cancelled because they stand in the way at a merchant, by the merchant. The
 * request names no purchase: a second one that arrives late could cancel the next.
 */
const cancellations: Kind = {
  name: 'cancellation',
  *find({id: merchantUuid}) {
    const details = yield* requireAnswer(api.getMerchantDetails, merchantUuid);
    if (details.existingLoanBlock) {
      return undefined;
    }
    yield* call(goOn, merchantUuid);
    return true;
  },
  open: () => navigate({routeName: 'Repayment'}),
  openText: 'loan_none_open_action',
};

function* cancel(merchantUuid: string, {loanDetails, merchantName}: ExistingLoanBlock) {
  if (yield* call(mayBegin, cancellations, merchantUuid)) {
    const cancellation = {
      id: merchantUuid,
      subject: merchantUuid,
      title: translate('ott_cancellation', {merchantName}),
      amount: loanDetails?.value.displayValue,
    };
    const {isMade} = yield* undertake(cancellations, cancellation, () =>
      apiSaga(api.cancelBlockingOTTLoan),
    );
    if (isMade) {
      yield* call(goOn, merchantUuid);
    }
    yield* call(refreshCredit);
  }
}

/** Cancels the earlier purchase that blocks this one, then continues. */
function* cancelBlockingOTTLoan() {
  const {merchantDetails, merchantUuid} = yield* select(getOtt);
  if (merchantDetails?.existingLoanBlock) {
    yield* call(cancel, merchantUuid, merchantDetails.existingLoanBlock);
  } else {
    yield* call(goOn, merchantUuid);
  }
}

export function* cancellationSaga() {
  yield* all([
    takeLeading(actions.cancelBlockingLoan, () =>
      whileWaiting(() => duringSession(cancelBlockingOTTLoan)),
    ),
    call(followDoubts, cancellations),
  ]);
}
