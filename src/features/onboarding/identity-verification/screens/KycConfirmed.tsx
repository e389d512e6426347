import {useSelector} from 'react-redux';
import {ConfirmedScreen} from '#/components/messages/ConfirmedScreen';
import {NothingToContinue} from '#/components/screens/laterStep';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';

/** Confirms that a verification was submitted, and has no result yet. Only deep links open this screen. */
export function KycConfirmed() {
  const hasStarted = useSelector(({kyc}: RootState) =>
    kyc.processedVerificationSteps.some(({isComplete}) => isComplete),
  );
  if (!hasStarted) {
    return <NothingToContinue />;
  }
  return (
    <ConfirmedScreen
      buttonText={translate('ui_done')}
      onButtonPress={() => navigate({routeName: 'Home'})}
      title={translate('identity_verification_verify_success')}
    />
  );
}
