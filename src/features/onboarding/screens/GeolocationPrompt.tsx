import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {LocationIllustration} from '#/svg/illustrations/LocationIllustration';
import {OnboardingScreen} from '../components/OnboardingScreen';
import {submitSignupStep} from '../sign-up/actions';
import {useLocationButton} from './useLocationButton';

/** Explains why the sign-up needs the location. Continuing asks for permission. */
export function GeolocationPrompt() {
  const {errorMessage, isLoading} = useScreenRequest('GeolocationPrompt');
  const dispatch = useDispatch();

  const requestLocation = () => dispatch(submitSignupStep());
  const button = useLocationButton(errorMessage, {
    text: translate('ui_next'),
    onPress() {
      dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_GEO_CONFIRMED'}));
      requestLocation();
    },
    onAvailable: requestLocation,
  });

  return (
    <OnboardingScreen
      cta={button.text}
      errorMessage={errorMessage}
      isLoading={isLoading}
      isValid
      label={translate('onboarding_location_description')}
      onMount={() => dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_GEO_ENTERED'}))}
      onSubmit={button.onPress}
      screenName="GeolocationPrompt"
      topIcon={LocationIllustration}
    />
  );
}
