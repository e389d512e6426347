import {useDispatch} from 'react-redux';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {translate} from '#/localisation/i18n';
import {ShopIllustration} from '#/svg/illustrations/ShopIllustration';
import {goToAmountEntryIfAllowed} from '../ott/actions';

export function OTTCheckoutInstructionsSuccess() {
  const dispatch = useDispatch();
  return (
    <FullScreenMessage
      buttonText={translate('direct_integration_continue_button')}
      icon={<ShopIllustration />}
      onButtonPress={() => dispatch(goToAmountEntryIfAllowed(null))}
      subtitle={translate('ott_education_success_description')}
      title={translate('ott_education_success_title')}
    />
  );
}
