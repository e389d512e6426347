import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {navigate, type RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {NotificationIllustration} from '#/svg/illustrations/NotificationIllustration';

type RepaymentConfirmationScreenProps = {route: {params?: RouteParams['RepaymentConfirmation']}};

/** Shown after the user has confirmed that they made a bank transfer. The money may not have arrived yet. */
export function RepaymentConfirmationScreen({route}: RepaymentConfirmationScreenProps) {
  return (
    <FullScreenMessage
      icon={<NotificationIllustration />}
      buttonText={translate('repayment_confirmation_cta')}
      onButtonPress={() => navigate({routeName: 'Home', params: {screen: 'Home'}})}
      subtitle={translate('repayment_confirmation_screen_description', {
        repaymentAmount: formatAmount(route.params?.amountE5 ?? 0),
      })}
      title={translate('repayment_confirmation_screen_title')}
    />
  );
}
