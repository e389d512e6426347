import {useDispatch, useSelector} from 'react-redux';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {clearErrorMessage} from '#/session/signed-out/actions';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {PinStep} from '../../components/PinStep';
import {updatedFirstPin} from '../actions';

export function AccountRecoveryPinEntry() {
  const firstPin = useSelector(({accountRecoveryPin}: RootState) => accountRecoveryPin.firstPin);
  const request = useScreenRequest('AccountRecoveryPinEntry');
  const dispatch = useDispatch();

  const confirm = () => {
    // Clear the error, which was about the previous PIN.
    dispatch(clearErrorMessage());
    navigate({routeName: 'AccountRecoveryPinConfirmation'});
  };

  return (
    <PinStep
      {...request}
      description={translate('onboarding_account_recovery_pin_details')}
      onPinEntryComplete={confirm}
      pinCode={firstPin}
      updatePin={updatedFirstPin}
    />
  );
}
