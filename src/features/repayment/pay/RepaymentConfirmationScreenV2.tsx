import {ReceiptScreen} from '#/components/screens/ReceiptScreen';
import {navigate} from '#/core/navigation';
import type {CardReceipt} from '#/credit/actions';
import {translate} from '#/localisation/i18n';

const listDetails = ({amount, date, method}: CardReceipt) => [
  {label: translate('repayment_confirmation_screen_payment_date_title'), value: date},
  {label: translate('repayment_confirmation_screen_payment_method_title'), value: method},
  {label: translate('repayment_confirmation_screen_payment_amount_title'), value: amount},
];

type RepaymentConfirmationScreenV2Props = {route: {params?: CardReceipt}};

/** The receipt of a payment by card. */
export function RepaymentConfirmationScreenV2({
  route: {params},
}: RepaymentConfirmationScreenV2Props) {
  return (
    <ReceiptScreen
      buttonText={translate('repayment_confirmation_cta_v2')}
      details={params?.method ? listDetails(params) : []}
      detailsTitle={translate('repayment_confirmation_screen_detail_title')}
      onButtonPress={() => navigate({routeName: 'Home', params: {screen: 'Home'}})}
      title={translate('repayment_confirmation_v2')}
    />
  );
}
