import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {ReceiptScreen} from '#/components/screens/ReceiptScreen';
import {navigate, type RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {NotificationIllustration} from '#/svg/illustrations/NotificationIllustration';

type RepaymentConfirmationScreenProps = {route: {params?: RouteParams['RepaymentConfirmation']}};

const goHome = () => navigate({routeName: 'Home', params: {screen: 'Home'}});

/**
 * The receipt of a payment by card, or what follows after the user has confirmed that they made a bank transfer.
 * The transfer's money may not have arrived yet.
 */
export function RepaymentConfirmationScreen({
  route: {params = {amountE5: 0}},
}: RepaymentConfirmationScreenProps) {
  if ('method' in params) {
    const {amount, date, method} = params;
    return (
      <ReceiptScreen
        buttonText={translate('repayment_confirmation_cta')}
        details={[
          {label: translate('repayment_confirmation_screen_payment_amount_title'), value: amount},
          {label: translate('repayment_confirmation_screen_payment_date_title'), value: date},
          {label: translate('repayment_confirmation_screen_payment_method_title'), value: method},
        ]}
        detailsTitle={translate('repayment_confirmation_screen_detail_title')}
        message={translate('repayment_confirmation_screen_description_debit', {
          repaymentAmount: amount,
        })}
        onButtonPress={goHome}
        title={translate('repayment_confirmation_screen_title_debit')}
      />
    );
  }
  return (
    <FullScreenMessage
      icon={<NotificationIllustration />}
      buttonText={translate('repayment_confirmation_cta')}
      onButtonPress={goHome}
      subtitle={translate('repayment_confirmation_screen_description', {
        repaymentAmount: formatAmount(params.amountE5),
      })}
      title={translate('repayment_confirmation_screen_title')}
    />
  );
}
