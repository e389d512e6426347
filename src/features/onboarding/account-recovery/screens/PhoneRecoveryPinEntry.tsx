import {useDispatch, useSelector} from 'react-redux';
import {PinEntryScreen} from '#/components/pin/PinEntryScreen';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {updatePin} from '../../phone-verification/actions';
import {getCurrentPin} from '../../phone-verification/selectors';
import {useEmptyPinOnReturn} from '../../useEmptyPinOnReturn';
import {startPhoneRecovery, updateSupportReasonAction} from '../actions';
import {ContactSupportButton} from '../components/ContactSupportButton';
import {supportType} from '../supportType';

/** The PIN that goes with the CURP. */
export function PhoneRecoveryPinEntry() {
  const pinCode = useSelector(getCurrentPin);
  const {errorMessages, isAwaitingNetworkRequest} = useSelector(
    ({onboarding}: RootState) => onboarding,
  );
  const dispatch = useDispatch();

  useEmptyPinOnReturn(updatePin);

  const submit = () => {
    dispatch(emitAnalyticEventAction({name: 'PHONE_RECOVERY_PIN_SUBMITTED'}));
    dispatch(updateSupportReasonAction(supportType.NO_PHONE_EMAIL));
    dispatch(startPhoneRecovery());
  };

  return (
    <PinEntryScreen
      description={translate('account_recovery_pin_entry')}
      disabled={isAwaitingNetworkRequest}
      errorMessage={errorMessages.PhoneRecoveryPinEntry}
      isLoading={isAwaitingNetworkRequest}
      onChange={pin => dispatch(updatePin(pin))}
      onPinEntryComplete={submit}
      pinCode={pinCode}
    >
      <ContactSupportButton />
    </PinEntryScreen>
  );
}
