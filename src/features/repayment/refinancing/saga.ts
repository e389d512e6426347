import {type ApiError, isRefusal} from '#/api/errors';
import * as api from '#/api/loans';
import {handleApiError, readFailure, requireResponse, storeResponse} from '#/api/requests';
import {all, put, select, takeLatest, takeLeading} from '#/core/effects';
import {isInFront, isRouteOpen, layUnderneath, navigate, type Screen} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {showSuccessToast} from '#/core/toasts';
import {unlessLeft, untilRouteClosed} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {confirmLoan, requestLoanOffer} from '#/credit/pending-operations/loans';
import {getDeviceState} from '#/features/onboarding/selectors';
import {translate} from '#/localisation/i18n';
import {carryOut} from '#/session/carryOut';
import * as actions from './actions';
import {openSuccess} from './openSuccess';
import {getLoanRefinancing} from './selectors';

/** One such loan at a time may be in doubt. */
const SUBJECT = 'refinancing';
const getTitle = () => translate('loan_refinancing_nav_header');

/** Options that can't be fetched are told of by the screen that would show them. */
function* getPaymentOptions() {
  yield* withLoadingFlag(
    actions.setIsLoading,
    () => storeResponse(actions.setRefinancingPlanOptions, api.getRefinancingPaymentOptions),
    error => put(actions.setFailure(readFailure(error))),
  );
}

/** Plans are refused if the amount owed has changed. There are new ones then. */
function* tellUndrawn(failure: ApiError) {
  if (isRefusal(failure)) {
    yield* put(actions.fetchPaymentOptions());
  }
  handleApiError(failure);
}

function* createRefinancingLoan({
  payload: repaymentOptionUuid,
}: ReturnType<typeof actions.getRefinanceLoanRequest>) {
  const draw = function* () {
    const deviceStateRequest = yield* select(getDeviceState);
    const request = {repaymentOptionUuid, deviceStateRequest};
    const plan = yield* unlessLeft(() =>
      requestLoanOffer(SUBJECT, api.getLoanRefinancingPlan, request),
    );
    if (plan) {
      yield* put(actions.setCreateRefinanceLoanResponse(plan));
      navigate({routeName: 'LoanRefinancingConfimation'});
    }
  };
  yield* carryOut({loadingFlag: actions.setIsLoading, onFailure: tellUndrawn}, draw);
}

/** Nobody confirms the plan again, also where they have gone back to one of its earlier screens. */
function closePlan(isAtForm: boolean) {
  if (isAtForm) {
    layUnderneath('Home');
    return;
  }
  storeReference.dispatch(actions.setCreateRefinanceLoanResponse(null));
  if (isRouteOpen('LoanRefinancingPaymentOptions')) {
    storeReference.dispatch(actions.fetchPaymentOptions());
  }
}

function* takeLoan(loanUuid: string, screen: Screen, open: () => void) {
  yield* put(actions.setConfirmRefinanceLoanResponse(null));
  const {createRefinanceLoanResponse: plan} = yield* select(getLoanRefinancing);
  const loan = {
    id: loanUuid,
    subject: SUBJECT,
    title: getTitle(),
    amount: plan?.totalLoanAmount,
    closeForm: () => closePlan(isInFront(screen)),
  };
  const answer = yield* confirmLoan(loan, () =>
    requireResponse(api.confirmLoanRefinancingPlan, loanUuid),
  );
  if (!answer) {
    return;
  }
  yield* put(actions.setConfirmRefinanceLoanResponse(answer));
  yield* put(actions.setRefinancingPlanOptions(null));
  if (isInFront(screen)) {
    open();
    return;
  }
  showSuccessToast({title: translate('loan_refinancing_success_text'), text: loan.amount});
  loan.closeForm();
}

/** Confirms the loan, and calls `open` if the person still waits for it. */
function* confirm(loanUuid: string, open: () => void) {
  // The plan can be confirmed there, or on the next screen.
  const hasLeft = () => untilRouteClosed('LoanRefinancingConfimation');
  yield* carryOut({loadingFlag: actions.setIsLoading, about: getTitle(), hasLeft}, screen =>
    takeLoan(loanUuid, screen, open),
  );
}

type Confirmation = ReturnType<typeof actions.fetchConfirmRefinancingLoan>;

const confirmRefinancingLoan = ({payload}: Confirmation) => confirm(payload.loanUuid, openSuccess);

/** The screen with the held button shows the success itself. */
const fingerPrintConfirmRefinancingLoan = ({payload}: Confirmation) =>
  confirm(payload.loanUuid, () => {});

/** Replaces everything that a user owes with one loan. */
export function* loanRefinancingSaga() {
  yield* all([
    takeLatest(actions.fetchPaymentOptions, getPaymentOptions),
    takeLeading(actions.getRefinanceLoanRequest, createRefinancingLoan),
    takeLeading(actions.fetchConfirmRefinancingLoan, confirmRefinancingLoan),
    takeLeading(actions.fetchFingerPrintConfirmRefinancingLoan, fingerPrintConfirmRefinancingLoan),
  ]);
}
