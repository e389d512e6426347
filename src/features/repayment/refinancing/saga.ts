import * as api from '#/api/loans';
import {readFailure, requireResponse, storeResponse} from '#/api/requests';
import {all, put, select, takeLatest, takeLeading} from '#/core/effects';
import {
  isInFront,
  isRouteOpen,
  navigate,
  openBelowNextScreen,
  type Screen,
} from '#/core/navigation';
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

/** Identifies all refinancing loans, so that the user can't start one while another is unconfirmed. */
const SUBJECT = 'refinancing';

/** Fetches the refinancing plans. If that fails, the screen shows the error. */
function* getPaymentOptions() {
  yield* withLoadingFlag(
    actions.setIsLoading,
    () => storeResponse(actions.setRefinancingPlanOptions, api.getRefinancingPaymentOptions),
    error => put(actions.setFailure(readFailure(error))),
  );
}

function* createRefinancingLoan({
  payload: repaymentOptionUuid,
}: ReturnType<typeof actions.getRefinanceLoanRequest>) {
  const requestOffer = function* () {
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
  yield* carryOut({loadingFlag: actions.setIsLoading}, requestOffer);
}

/**
 * Prevents the user from confirming the same plan twice. If the form is the current screen, opens the home
 * screen instead. Otherwise, removes the plan, and refetches the list of plans if it is open.
 */
function closePlan(isFormInFront: boolean) {
  if (isFormInFront) {
    openBelowNextScreen('Home');
    return;
  }
  storeReference.dispatch(actions.setCreateRefinanceLoanResponse(null));
  if (isRouteOpen('LoanRefinancingPaymentOptions')) {
    storeReference.dispatch(actions.fetchPaymentOptions());
  }
}

function* confirmPlan(loanUuid: string, screen: Screen, openNext: () => void) {
  yield* put(actions.setConfirmRefinanceLoanResponse(null));
  const {createRefinanceLoanResponse: plan} = yield* select(getLoanRefinancing);
  const loan = {
    id: loanUuid,
    subject: SUBJECT,
    title: translate('debt_refinancing_fingerprint_header'),
    amount: plan?.totalLoanAmount,
    closeForm: () => closePlan(isInFront(screen)),
  };
  const response = yield* confirmLoan(loan, () =>
    requireResponse(api.confirmLoanRefinancingPlan, loanUuid),
  );
  if (!response) {
    return;
  }
  yield* put(actions.setConfirmRefinanceLoanResponse(response));
  yield* put(actions.setRefinancingPlanOptions(null));
  if (isInFront(screen)) {
    openNext();
    return;
  }
  showSuccessToast({title: translate('loan_refinancing_success_text'), text: loan.amount});
  loan.closeForm();
}

/** Confirms the loan, and calls `openNext` if the user is still on the form. */
function* confirm(loanUuid: string, openNext: () => void) {
  // Opening the screen where users hold a button to confirm doesn't count as leaving. The confirmation screen
  // stays open behind it.
  const hasLeft = () => untilRouteClosed('LoanRefinancingConfimation');
  yield* carryOut({loadingFlag: actions.setIsLoading, hasLeft}, screen =>
    confirmPlan(loanUuid, screen, openNext),
  );
}

type Confirmation = ReturnType<typeof actions.fetchConfirmRefinancingLoan>;

const confirmRefinancingLoan = ({payload}: Confirmation) => confirm(payload.loanUuid, openSuccess);

/**
 * Confirms the loan after the user has held the button. Doesn't open the success screen, because the screen
 * with that button shows the success itself.
 */
const fingerPrintConfirmRefinancingLoan = ({payload}: Confirmation) =>
  confirm(payload.loanUuid, () => {});

/** Replaces all of the user's debts with one loan. */
export function* loanRefinancingSaga() {
  yield* all([
    takeLatest(actions.fetchPaymentOptions, getPaymentOptions),
    takeLeading(actions.getRefinanceLoanRequest, createRefinancingLoan),
    takeLeading(actions.fetchConfirmRefinancingLoan, confirmRefinancingLoan),
    takeLeading(actions.fetchFingerPrintConfirmRefinancingLoan, fingerPrintConfirmRefinancingLoan),
  ]);
}
