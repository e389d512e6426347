import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate, type RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {isSigningIn} from '#/session/signed-out/actions';
import {PhoneIllustration} from '#/svg/illustrations/PhoneIllustration';
import {OnboardingScreen} from '../components/OnboardingScreen';

type WrongFlowInterstitialProps = {route: {params: RouteParams['WrongFlowInterstitial']}};

/** Shown if the user wants to sign in but has no account, or wants to sign up but already has one. */
export function WrongFlowInterstitial({route}: WrongFlowInterstitialProps) {
  const {signingIn, confirmedNumber} = route.params;
  const dispatch = useDispatch();

  const signUp = () => {
    dispatch(emitAnalyticEventAction({name: 'INTERSTITIAL_SIGNIN_PHONE_CONTINUE'}));
    // The sign-up needs an e-mail address, which the user hasn't entered for the sign-in.
    dispatch(isSigningIn(false));
    navigate({routeName: 'PhoneAndEmailEntry', params: {confirmedNumber}});
  };

  const logIn = () => {
    dispatch(emitAnalyticEventAction({name: 'INTERSTITIAL_SIGNUP_PHONE_CONTINUE'}));
    navigate({routeName: 'PinLogin'});
  };

  const dismiss = () => {
    const name = signingIn
      ? 'INTERSTITIAL_SIGNIN_PHONE_DISMISS'
      : 'INTERSTITIAL_SIGNUP_PHONE_DISMISS';
    dispatch(emitAnalyticEventAction({name}));
    navigate({routeName: 'PhoneEntry'});
  };

  return (
    <OnboardingScreen
      cta={translate(
        signingIn ? 'onboarding_signin_mistake_continue' : 'onboarding_signup_mistake_continue',
      )}
      isValid
      label={translate(signingIn ? 'onboarding_signin_mistake' : 'onboarding_signup_mistake')}
      onSecondPress={dismiss}
      onSubmit={signingIn ? signUp : logIn}
      secondCta={translate('onboarding_signup_dismiss_cta')}
      topIcon={PhoneIllustration}
    />
  );
}
