import {isRefusal} from '#/api/errors';
import * as api from '#/api/loans';
import {executeWhileMarked, getErrorMessage, requireAnswer, requireMembers} from '#/api/requests';
import {all, call, put, race, select, takeLatest, takeLeading} from '#/core/effects';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {screenIsLeft} from '#/core/screenIsLeft';
import {confirmLoan, drawUpLoan} from '#/credit/under-way/loans';
import {getDeviceState} from '#/features/onboarding/selectors';
import {translate} from '#/localisation/i18n';
import {duringSession} from '#/session/duringSession';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import * as actions from './actions';
import {openSuccess} from './openSuccess';
import {getLoanRefinancing} from './selectors';

/** One such loan at a time may be in doubt. */
const SUBJECT = 'refinancing';

/** Options that can't be fetched are told of by the screen that would show them. */
function* getPaymentOptions() {
  yield* executeWhileMarked(actions.setIsLoading, function* () {
    try {
      const options = yield* requireAnswer(api.getRefinancingPaymentOptions);
      yield* put(actions.setRefinancingPlanOptions(options));
    } catch (error) {
      yield* put(actions.setErrorMessage(getErrorMessage(error)));
    }
  });
}

/** Plans are refused if the amount owed has changed. There are new ones then. */
function* replaceRefusedPlans(error: unknown) {
  if (isRefusal(error)) {
    yield* put(actions.fetchPaymentOptions());
  }
}

function* createRefinancingLoan({
  payload: repaymentOptionUuid,
}: ReturnType<typeof actions.getRefinanceLoanRequest>) {
  const draw = function* () {
    const deviceStateRequest = yield* select(getDeviceState);
    const request = {repaymentOptionUuid, deviceStateRequest};
    const {plan} = yield* race({
      plan: drawUpLoan(SUBJECT, api.getLoanRefinancingPlan, request),
      hasLeft: call(screenIsLeft),
    });
    if (plan) {
      yield* put(actions.setCreateRefinanceLoanResponse(requireMembers(plan, 'loanPreview')));
      navigate({routeName: 'LoanRefinancingConfimation'});
    }
  };
  yield* executeWhileMarked(actions.setIsLoading, draw, replaceRefusedPlans);
}

/** Confirms the loan, and calls `tellSuccess` once the app is unlocked. */
function* confirm(loanUuid: string, tellSuccess: () => void) {
  const takeLoan = function* () {
    yield* put(actions.setConfirmRefinanceLoanResponse(null));
    const {createRefinanceLoanResponse: plan} = yield* select(getLoanRefinancing);
    const loan = {
      id: loanUuid,
      subject: SUBJECT,
      title: translate('loan_refinancing_nav_header'),
      amount: plan?.totalLoanAmount,
    };
    const answer = yield* confirmLoan(loan, () =>
      requireAnswer(api.confirmLoanRefinancingPlan, loanUuid),
    );
    if (!answer) {
      return;
    }
    yield* put(actions.setConfirmRefinanceLoanResponse(answer));
    yield* put(actions.setRefinancingPlanOptions(null));
    yield* call(untilUnlocked);
    tellSuccess();
  };
  yield* executeWhileMarked(actions.setIsLoading, () => duringSession(takeLoan));
}

function* confirmRefinancingLoan({
  payload: {loanUuid},
}: ReturnType<typeof actions.fetchConfirmRefinancingLoan>) {
  yield* call(confirm, loanUuid, openSuccess);
}

/** The screen with the held button shows the success itself, unless the user has left it. */
function* fingerPrintConfirmRefinancingLoan({
  payload: {loanUuid},
}: ReturnType<typeof actions.fetchFingerPrintConfirmRefinancingLoan>) {
  const screen = getCurrentScreen();
  yield* call(confirm, loanUuid, () => {
    if (getCurrentScreen()?.key !== screen?.key) {
      openSuccess();
    }
  });
}

/** Replaces everything that a user owes with one loan. */
export function* loanRefinancingSaga() {
  yield* all([
    takeLatest(actions.fetchPaymentOptions, getPaymentOptions),
    takeLeading(actions.getRefinanceLoanRequest, createRefinancingLoan),
    takeLeading(actions.fetchConfirmRefinancingLoan, confirmRefinancingLoan),
    takeLeading(actions.fetchFingerPrintConfirmRefinancingLoan, fingerPrintConfirmRefinancingLoan),
  ]);
}
