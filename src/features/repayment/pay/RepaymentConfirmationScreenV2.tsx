import {useSelector} from 'react-redux';
import {ReceiptScreen} from '#/components/screens/ReceiptScreen';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {showAmount} from '#/localisation/money';

/** The receipt of a payment by card. */
export function RepaymentConfirmationScreenV2() {
  const {amountE5, date, isDebitCard, method} = useSelector(
    ({repayment}: RootState) => repayment.paymentDetails,
  );
  const details = [
    {label: translate('repayment_confirmation_screen_payment_date_title'), value: date},
    {label: translate('repayment_confirmation_screen_payment_method_title'), value: method},
    {
      label: translate('repayment_confirmation_screen_payment_amount_title'),
      value: showAmount(amountE5 ?? 0),
    },
  ];
  return (
    <ReceiptScreen
      buttonText={translate('repayment_confirmation_cta_v2')}
      details={isDebitCard ? details : []}
      detailsTitle={translate('repayment_confirmation_screen_detail_title')}
      onButtonPress={() => navigate({routeName: 'Home'})}
      title={translate('repayment_confirmation_v2')}
    />
  );
}
