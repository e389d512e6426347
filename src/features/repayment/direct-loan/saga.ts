import type {ApiError} from '#/api/errors';
import * as api from '#/api/loans';
import {createScreenStep, handleApiError, requireAnswer, requireMembers} from '#/api/requests';
import {all, call, put, race, select, take, takeLatest, takeLeading} from '#/core/effects';
import {getCurrentScreen} from '#/core/navigation';
import {screenIsLeft} from '#/core/screenIsLeft';
import type {RootState} from '#/core/state';
import {openSuccessScreen} from '#/credit/openSuccessScreen';
import {readDebt} from '#/credit/readDebt';
import {reportFirstLoan} from '#/credit/reportFirstLoan';
import {tellUndrawnLoan, tellUnsignedLoan} from '#/credit/tellRefusedLoan';
import {confirmLoan, drawUpLoan} from '#/credit/under-way/loans';
import {getDeviceState} from '#/features/onboarding/selectors';
import {translate} from '#/localisation/i18n';
import {updateDeviceLocation} from '#/session/device-state/actions';
import {duringSession} from '#/session/duringSession';
import * as actions from './actions';
import {reportConfirmedLoan} from './attributionEvents';
import {getDirectLoan} from './selectors';

/** One cash loan at a time may be in doubt. */
const SUBJECT = 'cash';

const withBusyMark = createScreenStep({
  mark: [actions.startBlockingNetworkRequest, actions.finishBlockingNetworkRequest],
  clearMessage: actions.clearErrorMessage,
  setMessage: actions.setErrorMessage,
});

/** Shown on the form, or in an alert if the user has left it. */
function* tellFailure(refusal: ApiError) {
  if (getCurrentScreen()?.name === 'StartDirectLoan') {
    yield* put(actions.setErrorMessage(refusal.getMessage()));
  } else {
    handleApiError(refusal);
  }
}

function* getDirectLoanOptions() {
  const load = function* () {
    const answer = yield* requireAnswer(api.getLoanOptions);
    yield* put(actions.setLoanOptions(requireMembers(answer, 'availableAmounts')));
  };
  yield* call(withBusyMark, load);
}

function* tellUndrawn(error: unknown) {
  yield* call(tellUndrawnLoan, error, tellFailure);
}

/** An answer for what has been changed since, or for somebody who has left, is dropped. */
function* drawUp() {
  yield* put(actions.setCreateLoanResponse(null));
  const {createLoanRequest} = yield* select(getDirectLoan);
  const deviceStateRequest = yield* select(getDeviceState);
  const {answer} = yield* race({
    answer: drawUpLoan(SUBJECT, api.createDirectLoan, {...createLoanRequest, deviceStateRequest}),
    isOutdated: take([
      actions.getLoanOptions.type,
      actions.setLoanAmount.type,
      actions.setRepaymentOption.type,
      actions.setRecipient.type,
    ]),
    hasLeft: call(screenIsLeft),
  });
  if (answer) {
    yield* put(actions.setCreateLoanResponse(requireMembers(answer, 'loanInfo')));
  }
}

function* createLoan() {
  yield* call(withBusyMark, drawUp, tellUndrawn);
}

function* signLoan(isCardNeeded: boolean) {
  const {createLoanRequest, createLoanResponse, selectedAmount, selectedRepaymentOption} =
    yield* select(getDirectLoan);
  const card = yield* select(({repayment}: RootState) => repayment.selectedDebitCard);
  if (!createLoanResponse) {
    return;
  }
  const {loanInfo} = createLoanResponse;
  yield* put(updateDeviceLocation());
  const cardUuid = isCardNeeded ? card?.uuid : undefined;
  const loan = {
    id: loanInfo.loanUuid,
    subject: SUBJECT,
    title: translate('payment_vezazorar'),
    amount: selectedAmount?.amount.display.displayValue,
  };
  const answer = yield* confirmLoan(loan, () =>
    requireAnswer(api.confirmDirectLoan, loanInfo, cardUuid),
  );
  if (!answer) {
    return;
  }
  if (selectedAmount) {
    reportConfirmedLoan(selectedAmount);
  }
  if (answer.isFirstLoan) {
    reportFirstLoan(loanInfo.loanUuid, answer.confirmationReference?.reference);
  }
  yield* put(actions.setConfirmLoanResponse(answer));
  const {confirmationMessage, amount, installments, firstDueDate} = answer;
  yield* openSuccessScreen('SuccessDirectLoan', {
    confirmationMessage,
    amount,
    plan: selectedRepaymentOption?.tabInstallmentLabel,
    installments,
    firstDueDate,
    recipientKey: createLoanRequest.recipientKey,
    ...readDebt(loanInfo),
  });
  yield* put(actions.setCreateLoanResponse(null));
}

function* tellUnsigned(error: unknown) {
  yield* call(tellUnsignedLoan, error, translate('payment_vezazorar'), tellFailure);
}

function* confirm({payload: isCardNeeded}: ReturnType<typeof actions.getConfirmLoanResponse>) {
  const sign = () => duringSession(() => signLoan(isCardNeeded));
  yield* call(withBusyMark, sign, tellUnsigned);
}

/** Cash, sent to the person's own bank account. */
export function* directLoanSaga() {
  yield* all([
    takeLatest(actions.getLoanOptions, getDirectLoanOptions),
    takeLeading(actions.getCreateLoanResponse, createLoan),
    takeLeading(actions.getConfirmLoanResponse, confirm),
  ]);
}
