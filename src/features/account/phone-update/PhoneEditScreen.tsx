import {useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {MX_CODE} from '#/components/fields/Input';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {SimpleOnboardingScreen} from '#/features/onboarding/components/SimpleOnboardingScreen';
import {updatePhoneNumberWhileLoggedIn} from '#/features/onboarding/phone-verification/actions';
import {usePhoneEntry} from '#/features/onboarding/phone-verification/usePhoneEntry';
import {translate} from '#/localisation/i18n';
import {createCodeForUpdatedPhone} from './actions';

/** Where somebody who is signed in types their new phone number. */
export function PhoneEditScreen() {
  const {phoneNumber, phoneError, isPhoneNumberValid, isLoading} = usePhoneEntry();
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.AccountRecoveryNewPhoneEntry,
  );
  const dispatch = useDispatch();
  const changePhoneNumber = (text: string) => dispatch(updatePhoneNumberWhileLoggedIn(text));

  // The number that was typed for an earlier change is not the new one.
  useLayoutEffect(() => {
    dispatch(updatePhoneNumberWhileLoggedIn(MX_CODE));
  }, [dispatch]);

  return (
    <SimpleOnboardingScreen
      autoComplete="tel"
      cta={translate('ui_continue')}
      error={phoneError}
      errorMessage={errorMessage}
      isLoading={isLoading}
      isValid={isPhoneNumberValid}
      keyboardType="phone-pad"
      label={translate('onboarding_new_number')}
      maxLength={20}
      onMount={() => dispatch(emitAnalyticEventAction({name: 'PHONE_UPDATE_ENTRY'}))}
      onSubmit={() => dispatch(createCodeForUpdatedPhone())}
      onSubmitAnalyticEventName="PHONE_UPDATE_ENTRY_NEXT_TAP"
      updateValue={changePhoneNumber}
      value={phoneNumber}
    />
  );
}
