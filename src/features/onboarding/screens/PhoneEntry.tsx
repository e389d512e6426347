import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {PhoneIllustration} from '#/svg/illustrations/PhoneIllustration';
import {spacing} from '#/theme/theme';
import {SimpleOnboardingScreen} from '../components/SimpleOnboardingScreen';
import {TermsLine} from '../components/TermsLine';
import {usePhoneEntry} from '../phone-verification/usePhoneEntry';

export function PhoneEntry() {
  const {phoneNumber, isPhoneNumberValid, isLoading, errorMessage, changePhoneNumber, requestCode} =
    usePhoneEntry();
  const dispatch = useDispatch();

  return (
    <SimpleOnboardingScreen
      cta={translate('ui_continue')}
      errorMessage={errorMessage}
      isLoading={isLoading}
      isValid={isPhoneNumberValid}
      keyboardType="phone-pad"
      label={translate('onboarding_signup_enter_phone')}
      maxLength={20}
      onMount={() => dispatch(emitAnalyticEventAction({name: 'PHONE_ENTRY'}))}
      onSubmit={requestCode}
      onSubmitAnalyticEventName="PHONE_ENTRY_NEXT_TAP"
      showScrollView
      topIcon={<PhoneIllustration height={spacing.spacing8x} width={spacing.spacing10x} />}
      updateValue={changePhoneNumber}
      value={phoneNumber}
    >
      <TermsLine />
    </SimpleOnboardingScreen>
  );
}
