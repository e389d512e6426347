import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {LocationIllustration} from '#/svg/illustrations/LocationIllustration';
import {spacing} from '#/theme/theme';
import {OnboardingScreen} from '../components/OnboardingScreen';
import {submitSignupStep} from '../sign-up/actions';

/** Explains why the signup needs the location. Continuing asks for permission. */
export function GeolocationPrompt() {
  const {errorMessages, isAwaitingNetworkRequest} = useSelector(
    ({onboarding}: RootState) => onboarding,
  );
  const dispatch = useDispatch();

  const submit = () => {
    dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_GEO_CONFIRMED'}));
    dispatch(submitSignupStep());
  };

  return (
    <OnboardingScreen
      cta={translate('ui_next')}
      errorMessage={errorMessages.GeolocationPrompt}
      isLoading={isAwaitingNetworkRequest}
      isValid
      label={translate('onboarding_location_description')}
      onMount={() => dispatch(emitAnalyticEventAction({name: 'APP_SIGNUP_GEO_ENTERED'}))}
      onSubmit={submit}
      screenName="GeolocationPrompt"
      topIcon={<LocationIllustration height={spacing.spacing8x} width={spacing.spacing10x} />}
    />
  );
}
