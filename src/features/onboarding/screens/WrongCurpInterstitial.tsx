import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {IdentityIllustration} from '#/svg/illustrations/IdentityIllustration';
import {OnboardingScreen} from '../components/OnboardingScreen';

/** Shown if the CURP already has an account. The user may have created it with an earlier phone number. */
export function WrongCurpInterstitial() {
  const dispatch = useDispatch();

  const updatePhoneNumber = () => {
    dispatch(emitAnalyticEventAction({name: 'INTERSTITIAL_SIGNUP_CURP_CONTINUE'}));
    navigate({routeName: 'AccountRecoveryChoice'});
  };

  const dismiss = () => {
    dispatch(emitAnalyticEventAction({name: 'INTERSTITIAL_SIGNUP_CURP_DISMISS'}));
    navigate({routeName: 'DocumentEntry'});
  };

  return (
    <OnboardingScreen
      cta={translate('onboarding_signup_curp_exists_continue')}
      isValid
      label={translate('onboarding_signup_curp_exists')}
      onSecondPress={dismiss}
      onSubmit={updatePhoneNumber}
      secondCta={translate('onboarding_signup_dismiss_cta')}
      topIcon={IdentityIllustration}
    />
  );
}
