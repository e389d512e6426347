import {useSelector} from 'react-redux';
import {ConfirmedScreen} from '#/components/messages/ConfirmedScreen';
import {NothingToContinue} from '#/components/screens/laterStep';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';

/** Thanks for a verification whose result is yet to come. Only a link leads here. */
export function KycConfirmed() {
  const isBegun = useSelector(({kyc}: RootState) =>
    kyc.processedVerificationSteps.some(({isComplete}) => isComplete),
  );
  if (!isBegun) {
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
