import {useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {MX_CODE} from '#/components/fields/Input';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {SimpleOnboardingScreen} from '../../components/SimpleOnboardingScreen';
import {updatePhoneNumber} from '../../phone-verification/actions';
import {usePhoneEntry} from '../../phone-verification/usePhoneEntry';
import {createCodeForNewPhone} from '../actions';

export function AccountRecoveryNewPhoneEntry() {
  const {phoneNumber, phoneError, isPhoneNumberValid, isLoading, changePhoneNumber} =
    usePhoneEntry();
  const errorMessage = useSelector(
    ({onboarding}: RootState) => onboarding.errorMessages.AccountRecoveryNewPhoneEntry,
  );
  const dispatch = useDispatch();

  // What stands there so far is the number of the lost phone.
  useLayoutEffect(() => {
    dispatch(updatePhoneNumber(MX_CODE));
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
      onMount={() => dispatch(emitAnalyticEventAction({name: 'RECOVERY_PHONE_ENTRY'}))}
      onSubmit={() => dispatch(createCodeForNewPhone())}
      onSubmitAnalyticEventName="RECOVERY_PHONE_ENTRY_NEXT_TAP"
      updateValue={changePhoneNumber}
      value={phoneNumber}
    />
  );
}
