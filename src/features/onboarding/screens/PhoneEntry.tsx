import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {PhoneIllustration} from '#/svg/illustrations/PhoneIllustration';
import {AccountNumberUpdate} from '../account-recovery/components/AccountNumberUpdate';
import {SimpleOnboardingScreen} from '../components/SimpleOnboardingScreen';
import {usePhoneEntry} from '../phone-verification/usePhoneEntry';

export function PhoneEntry() {
  const {phoneForm, requestCode} = usePhoneEntry();
  const dispatch = useDispatch();

  return (
    <SimpleOnboardingScreen
      {...phoneForm}
      label={translate('onboarding_signup_enter_phone')}
      onMount={() => dispatch(emitAnalyticEventAction({name: 'PHONE_ENTRY'}))}
      onSubmit={requestCode}
      onSubmitAnalyticEventName="PHONE_ENTRY_NEXT_TAP"
      topIcon={PhoneIllustration}
    >
      <AccountNumberUpdate />
    </SimpleOnboardingScreen>
  );
}
