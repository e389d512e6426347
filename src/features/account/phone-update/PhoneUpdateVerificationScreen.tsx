import {useDispatch, useSelector} from 'react-redux';
import {replaceScreen} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {useEffectWhen} from '#/core/useEffectWhen';
import {PhoneCodeForm} from '#/features/onboarding/entry/PhoneCodeForm';
import {ResendCode} from '#/features/onboarding/entry/ResendCode';
import {usePhoneOfCode} from '#/features/onboarding/entry/usePhoneOfCode';
import {confirmCodeForUpdatedPhone, createCodeForUpdatedPhone} from './actions';

/** The form for the code that was sent to the new phone number. */
export function PhoneUpdateVerificationScreen() {
  const phoneNumber = usePhoneOfCode();
  const errorMessages = useSelector(({onboarding}: RootState) => onboarding.errorMessages);
  const dispatch = useDispatch();

  // A link can open this screen before a code was sent.
  useEffectWhen(!phoneNumber, () => replaceScreen('PhoneEdit'));

  return (
    <PhoneCodeForm
      errorMessage={errorMessages.MobileVerificationEntry}
      onSubmit={() => dispatch(confirmCodeForUpdatedPhone())}
      phoneNumber={phoneNumber}
    >
      <ResendCode
        errorMessage={errorMessages.AccountRecoveryNewPhoneEntry}
        onPress={() => dispatch(createCodeForUpdatedPhone())}
      />
    </PhoneCodeForm>
  );
}
