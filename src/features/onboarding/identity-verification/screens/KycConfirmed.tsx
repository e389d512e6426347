import {ConfirmedScreen} from '#/components/messages/ConfirmedScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';

/** Thanks for a verification whose result is yet to come. */
export function KycConfirmed() {
  return (
    <ConfirmedScreen
      buttonText={translate('ui_done')}
      onButtonPress={() => navigate({routeName: 'Home'})}
      title={translate('identity_verification_verify_success')}
    />
  );
}
