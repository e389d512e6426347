import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {PaymentMethodsContainer} from '#/credit/cards/PaymentMethodsContainer';
import {translate} from '#/localisation/i18n';
import {optInLateFeeProtection} from './actions';

/** Lets the user choose the debit card for late-fee protection. */
export function SetLateFeeProtectionCardScreen() {
  const isLoading = useSelector(({lateFeeProtection}: RootState) => lateFeeProtection.isLoading);
  const dispatch = useDispatch();
  return (
    <PaymentMethodsContainer
      callback={card => dispatch(optInLateFeeProtection(card))}
      ctaText={translate('late_fee_protection_set_card')}
      isGuarded
      isLoading={isLoading}
    />
  );
}
