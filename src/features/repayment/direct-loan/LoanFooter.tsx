import {useDispatch, useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import type {RootState} from '#/core/state';
import {isCardRequired} from '#/credit/isCardRequired';
import {translate} from '#/localisation/i18n';
import {getConfirmLoanResponse} from './actions';
import {getDirectLoan} from './selectors';

/** The button that confirms the requested loan. */
export function LoanFooter() {
  const loan = useSelector(getDirectLoan);
  const card = useSelector(({repayment}: RootState) => repayment.selectedDebitCard);
  const dispatch = useDispatch();
  const isCardNeeded = isCardRequired(loan.selectedRepaymentOption);
  return (
    <ExplainedButton
      error={loan.errorMessage}
      isGuarded
      isLoading={loan.isAwaitingNetworkRequest}
      onPress={() => dispatch(getConfirmLoanResponse(isCardNeeded))}
      reason={isCardNeeded && !card && translate('bill_payment_add_card')}
      text={translate('ui_confirm')}
    />
  );
}
