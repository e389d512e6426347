import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {LocationIllustration} from '#/svg/illustrations/LocationIllustration';
import {OnboardingScreen} from '../components/OnboardingScreen';
import {submitSignupStep} from '../sign-up/actions';

/** Explains why the sign-up needs the location. Continuing asks for permission. */
export function GeolocationPrompt() {
  const {errorMessage, isLoading} = useScreenRequest('GeolocationPrompt');
  const dispatch = useDispatch();

  const submit = () => {
    dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_GEO_CONFIRMED'}));
    dispatch(submitSignupStep());
  };

  return (
    <OnboardingScreen
      cta={translate('ui_next')}
      errorMessage={errorMessage}
      isLoading={isLoading}
      isValid
      label={translate('onboarding_location_description')}
      onMount={() => dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_GEO_ENTERED'}))}
      onSubmit={submit}
      screenName="GeolocationPrompt"
      topIcon={LocationIllustration}
    />
  );
}
