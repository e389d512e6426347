import {useDispatch} from 'react-redux';
import {replaceScreen} from '#/core/navigation';
import {useEffectWhen} from '#/core/useEffectWhen';
import {PhoneCodeForm} from '#/features/onboarding/entry/PhoneCodeForm';
import {usePhoneOfCode} from '#/features/onboarding/entry/usePhoneOfCode';
import {confirmCodeForUpdatedPhone} from './actions';

/** The form for the code that was sent to the new phone number. */
export function PhoneUpdateVerificationScreen() {
  const phoneNumber = usePhoneOfCode();
  const dispatch = useDispatch();

  // A link can open this screen before a code was sent.
  useEffectWhen(!phoneNumber, () => replaceScreen('PhoneEdit'));

  return (
    <PhoneCodeForm
      onSubmit={() => dispatch(confirmCodeForUpdatedPhone())}
      phoneNumber={phoneNumber}
    />
  );
}
