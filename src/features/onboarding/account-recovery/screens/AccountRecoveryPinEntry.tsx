import {useSelector} from 'react-redux';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {updatedFirstPin} from '../actions';
import {NewPinEntry} from '../components/NewPinEntry';

export function AccountRecoveryPinEntry() {
  const firstPin = useSelector(({accountRecoveryPin}: RootState) => accountRecoveryPin.firstPin);
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.AccountRecoveryPinEntry,
  );
  return (
    <NewPinEntry
      description={translate('onboarding_account_recovery_pin_details')}
      errorMessage={errorMessage}
      onPinEntryComplete={() => navigate({routeName: 'AccountRecoveryPinConfirmation'})}
      pinCode={firstPin}
      updatePin={updatedFirstPin}
    />
  );
}
