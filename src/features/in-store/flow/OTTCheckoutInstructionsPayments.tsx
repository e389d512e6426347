import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {CalendarIllustration} from '#/svg/illustrations/CalendarIllustration';

export function OTTCheckoutInstructionsPayments() {
  return (
    <FullScreenMessage
      buttonText={translate('direct_integration_continue_button')}
      icon={<CalendarIllustration />}
      onButtonPress={() => navigate({routeName: 'OTTCheckoutInstructionsSuccess'})}
      subtitle={translate('ott_education_payments_description')}
      title={translate('ott_education_payments_title')}
    />
  );
}
