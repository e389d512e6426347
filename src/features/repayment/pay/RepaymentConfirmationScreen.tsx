import {useSelector} from 'react-redux';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {showAmount} from '#/localisation/money';
import {NotificationIllustration} from '#/svg/illustrations/NotificationIllustration';

/** Ends a payment by transfer, of which nobody knows yet whether it was sent. */
export function RepaymentConfirmationScreen() {
  const amountE5 = useSelector(({repayment}: RootState) => repayment.repaymentAmount);
  return (
    <FullScreenMessage
      icon={<NotificationIllustration />}
      buttonText={translate('repayment_confirmation_cta')}
      onButtonPress={() => navigate({routeName: 'Home'})}
      subtitle={translate('repayment_confirmation_screen_description', {
        repaymentAmount: showAmount(amountE5 ?? 0),
      })}
      title={translate('repayment_confirmation_screen_title')}
    />
  );
}
