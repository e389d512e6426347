import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {PinStep} from '../../components/PinStep';
import {completedPinEntry, updatedSecondPin} from '../actions';

export function AccountRecoveryPinConfirmation() {
  const {secondPin, isAwaitingNetworkRequest} = useSelector(
    ({accountRecoveryPin}: RootState) => accountRecoveryPin,
  );
  const {errorMessage} = useScreenRequest('AccountRecoveryPinConfirmation');
  const dispatch = useDispatch();
  return (
    <PinStep
      description={translate('onboarding_code_prompt_verify')}
      errorMessage={errorMessage}
      isLoading={isAwaitingNetworkRequest}
      onPinEntryComplete={() => dispatch(completedPinEntry())}
      pinCode={secondPin}
      updatePin={updatedSecondPin}
    />
  );
}
