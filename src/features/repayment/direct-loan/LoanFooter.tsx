import {Keyboard} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {findClabeError} from '#/components/checkout/findClabeError';
import type {RootState} from '#/core/state';
import {isCardRequired} from '#/credit/isCardRequired';
import {nameSigning} from '#/credit/readDebt';
import {translate} from '#/localisation/i18n';
import {randomUuid} from '#/platform/randomUuid';
import {getConfirmLoanResponse, getCreateLoanResponse, setLoanSession} from './actions';
import type {DirectLoanState} from './reducer';
import {getDirectLoan} from './selectors';

/** What the user still has to enter before the loan can be requested. */
function findMissing(loan: DirectLoanState): string {
  if (!loan.selectedAmount) {
    return translate('cash_choose_amount');
  }
  if (!loan.selectedRepaymentOption) {
    const hasPlans = loan.selectedAmount.repaymentOptions.length > 0;
    return translate(hasPlans ? 'cash_choose_plan' : 'ott_no_plans');
  }
  return findClabeError(loan.createLoanRequest.recipientKey) ? translate('cash_enter_clabe') : '';
}

/** Requests the loan, then confirms it. */
export function LoanFooter() {
  const loan = useSelector(getDirectLoan);
  const card = useSelector(({repayment}: RootState) => repayment.selectedDebitCard);
  const dispatch = useDispatch();
  const status = {error: loan.errorMessage, isLoading: loan.isAwaitingNetworkRequest};

  function drawUp() {
    Keyboard.dismiss();
    dispatch(setLoanSession(randomUuid()));
    dispatch(getCreateLoanResponse());
  }

  if (!loan.createLoanResponse) {
    return (
      <ExplainedButton
        {...status}
        onPress={drawUp}
        reason={findMissing(loan)}
        text={translate('ui_done')}
      />
    );
  }
  const isCardNeeded = isCardRequired(loan.selectedRepaymentOption);
  return (
    <ExplainedButton
      {...status}
      onPress={() => dispatch(getConfirmLoanResponse(isCardNeeded))}
      reason={isCardNeeded && !card && translate('bill_payment_add_card')}
      text={nameSigning(loan.createLoanResponse.loanInfo)}
    />
  );
}
