import {Keyboard} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {findClabeError} from '#/components/checkout/findClabeError';
import {translate} from '#/localisation/i18n';
import {getCreateLoanResponse} from './actions';
import {getDirectLoan} from './selectors';

/** Ends what is entered, and asks for the loan that can then be signed. */
export function LoanOfferButton() {
  const {createLoanRequest, errorMessage, isAwaitingNetworkRequest} = useSelector(getDirectLoan);
  const dispatch = useDispatch();

  function drawUp() {
    Keyboard.dismiss();
    dispatch(getCreateLoanResponse());
  }

  return (
    <ExplainedButton
      error={errorMessage}
      isLoading={isAwaitingNetworkRequest}
      mode="text"
      onPress={drawUp}
      reason={!!findClabeError(createLoanRequest.recipientKey) && translate('cash_enter_clabe')}
      text={translate('ui_done')}
    />
  );
}
