import {ReceiptScreen} from '#/components/screens/ReceiptScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';

/** Thanks the user for a payment by card. */
export const RepaymentConfirmationScreenV2 = () => (
  <ReceiptScreen
    buttonText={translate('repayment_confirmation_cta_v2')}
    onButtonPress={() => navigate({routeName: 'Home', params: {screen: 'Home'}})}
    title={translate('repayment_confirmation_v2')}
  />
);
