import {Keyboard} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {translate} from '#/localisation/i18n';
import {getCreateLoanResponse} from './actions';
import {getDirectLoan} from './selectors';

/** The button that requests a cash loan with the chosen terms. The user still has to confirm the loan. */
export function LoanOfferButton() {
  const {createLoanRequest, errorMessage, isAwaitingNetworkRequest} = useSelector(getDirectLoan);
  const dispatch = useDispatch();

  function requestLoan() {
    Keyboard.dismiss();
    dispatch(getCreateLoanResponse());
  }

  return (
    <ExplainedButton
      error={errorMessage}
      isLoading={isAwaitingNetworkRequest}
      mode="text"
      onPress={requestLoan}
      reason={!createLoanRequest.recipientKey && translate('cash_enter_clabe')}
      text={translate('ui_done')}
    />
  );
}
