import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {PinStep} from '../../components/PinStep';
import {updatePin} from '../../phone-verification/actions';
import {getCurrentPin} from '../../phone-verification/selectors';
import {startPhoneRecovery, updateSupportReasonAction} from '../actions';
import {ContactSupportButton} from '../components/ContactSupportButton';
import {supportType} from '../supportType';

/** Asks users who have lost their phone for the PIN of the account. */
export function PhoneRecoveryPinEntry() {
  const pinCode = useSelector(getCurrentPin);
  const request = useScreenRequest('PhoneRecoveryPinEntry');
  const dispatch = useDispatch();

  const submit = () => {
    dispatch(emitAnalyticEventAction({name: 'PHONE_RECOVERY_PIN_SUBMITTED'}));
    dispatch(updateSupportReasonAction(supportType.NO_PHONE_EMAIL));
    dispatch(startPhoneRecovery());
  };

  return (
    <PinStep
      {...request}
      description={translate('account_recovery_pin_entry')}
      onPinEntryComplete={submit}
      pinCode={pinCode}
      updatePin={updatePin}
    >
      <ContactSupportButton />
    </PinStep>
  );
}
