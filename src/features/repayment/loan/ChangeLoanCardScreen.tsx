import {useDispatch, useSelector} from 'react-redux';
import {linkCardToLoan} from '#/credit/actions';
import {PaymentMethodsContainer} from '#/credit/cards/PaymentMethodsContainer';
import {getRepayment} from '#/credit/selectors';
import {translate} from '#/localisation/i18n';
import {NoLoan} from './NoLoan';

/** Lets the user choose another card for the loan that they have opened. */
export function ChangeLoanCardScreen() {
  const {isSavingCard, selectedLoanUuid: loanUuid} = useSelector(getRepayment);
  const dispatch = useDispatch();
  return loanUuid ? (
    <PaymentMethodsContainer
      callback={({uuid}) => dispatch(linkCardToLoan({cardUuid: uuid, loanUuid}))}
      ctaText={translate('loan_details_change_card')}
      isGuarded
      isLoading={isSavingCard}
    />
  ) : (
    <NoLoan />
  );
}
