import {useSelector} from 'react-redux';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {navigate, navigateBack} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {CardIllustration} from '#/svg/illustrations/CardIllustration';
import {getDirectIntegration} from '../ott/selectors';
import {IntegrationDescription} from './IntegrationDescription';

/** Explains how to pay at the open merchant. The steps depend on whether it takes one-time cards. */
export function CheckoutInstructions() {
  const {isOTT, name} = useSelector(getDirectIntegration);
  return isOTT ? (
    <FullScreenMessage
      buttonText={translate('direct_integration_continue_button')}
      icon={<CardIllustration />}
      onButtonPress={() => navigate({routeName: 'OTTCheckoutInstructionsPayments'})}
      subtitle={translate('ott_education_pay_description')}
      title={translate('ott_education_pay_title')}
    />
  ) : (
    <IntegrationDescription isOTT={false} merchantName={name} onNext={navigateBack} />
  );
}
