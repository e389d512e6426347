import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {FlatButton} from '#/components/buttons/FlatButton';
import {TextButton} from '#/components/buttons/TextButton';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {PhoneIllustration} from '#/svg/illustrations/PhoneIllustration';
import {customColors, spacing} from '#/theme/theme';
import {OnboardingScreen} from '../components/OnboardingScreen';
import {getSigningIn} from '../selectors';
import {turnNewcomerAway} from '../sign-up/turnNewcomerAway';

/** The code was right, but a new number can't sign in, nor a known one sign up. */
export function WrongFlowInterstitial() {
  const signingIn = useSelector(getSigningIn);
  const dispatch = useDispatch();

  const signUp = () => {
    dispatch(emitAnalyticEventAction({name: 'INTERSTITIAL_SIGNIN_PHONE_CONTINUE'}));
    turnNewcomerAway();
  };

  const logIn = () => {
    dispatch(emitAnalyticEventAction({name: 'INTERSTITIAL_SIGNUP_PHONE_CONTINUE'}));
    // Who signs in with the PIN need not unlock the app with it as well.
    dispatch(verifiedLockScreenPin());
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
      label={translate(signingIn ? 'onboarding_signin_mistake' : 'onboarding_signup_mistake')}
      topIcon={<PhoneIllustration height={spacing.spacing8x} width={spacing.spacing10x} />}
    >
      <View style={styles.buttons}>
        <FlatButton
          fontWeight="bold"
          onPress={signingIn ? signUp : logIn}
          text={translate(
            signingIn ? 'onboarding_signin_mistake_continue' : 'onboarding_signup_mistake_continue',
          )}
        />
        <TextButton
          onPress={dismiss}
          text={translate('onboarding_signup_dismiss_cta')}
          textColor={customColors.tavuBlue}
        />
      </View>
    </OnboardingScreen>
  );
}

const styles = StyleSheet.create({buttons: {gap: spacing.spacing1x}});
