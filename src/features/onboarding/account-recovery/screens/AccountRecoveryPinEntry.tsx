import {useDispatch, useSelector} from 'react-redux';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {clearErrorMessage} from '#/session/signed-out/actions';
import {updatedFirstPin} from '../actions';
import {NewPinEntry} from '../components/NewPinEntry';

export function AccountRecoveryPinEntry() {
  const firstPin = useSelector(({accountRecoveryPin}: RootState) => accountRecoveryPin.firstPin);
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.AccountRecoveryPinEntry,
  );
  const dispatch = useDispatch();

  const confirm = () => {
    // The refusal was about the previous PIN.
    dispatch(clearErrorMessage());
    navigate({routeName: 'AccountRecoveryPinConfirmation'});
  };

  return (
    <NewPinEntry
      description={translate('onboarding_account_recovery_pin_details')}
      errorMessage={errorMessage}
      onPinEntryComplete={confirm}
      pinCode={firstPin}
      updatePin={updatedFirstPin}
    />
  );
}
