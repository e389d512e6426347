import {useDispatch} from 'react-redux';
import type {PaymentCard} from '#/api/types/payments';
import {navigateBack} from '#/core/navigation';
import {setSelectedDebitCard} from '#/credit/actions';
import {PaymentMethodsContainer} from '#/credit/cards/PaymentMethodsContainer';
import {translate} from '#/localisation/i18n';

/** Lets the user choose the debit card for a plan, when they pay a bill or request a cash loan. */
export function SelectPaymentMethodBillPay() {
  const dispatch = useDispatch();

  function choose(card: PaymentCard) {
    dispatch(setSelectedDebitCard(card));
    navigateBack();
  }

  return (
    <PaymentMethodsContainer
      callback={choose}
      ctaText={translate('ott_select_payment_method_cta')}
      hideTitle
    />
  );
}
