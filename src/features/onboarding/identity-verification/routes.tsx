import {
  getInterventionHeader,
  maybeGetHeaderWithName,
  type Route,
} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {translate} from '#/localisation/i18n';
import {InterventionNavigatorContainer} from './InterventionNavigatorContainer';
import {KycConfirmed} from './screens/KycConfirmed';
import {KycMaxVerificationAttemptsScreen} from './screens/KycMaxVerificationAttemptsScreen';
import {MarketplaceSignupIdVerificationSuccess} from './screens/MarketplaceSignupIdVerificationSuccess';

type StepRoute = 'DebitCardIntervention' | 'INEVerifyIntervention' | 'VerifySuccess';

declare module '#/core/navigation' {
  interface RouteParams {
    /**
     * A navigator that contains the next three routes. It first opens the one in `screen`. `isLoanRejected` is
     * true if the back end has rejected a loan because the user's identity isn't verified.
     */
    InterventionEntry: {screen?: StepRoute; isLoanRejected?: boolean} | undefined;
    DebitCardIntervention: undefined;
    INEVerifyIntervention: undefined;
    VerifySuccess: undefined;

    MarketplaceSignupIdVerificationSuccess: undefined;
    KycConfirmed: undefined;
    KycMaxVerificationAttempts: undefined;
  }
}

export const identityVerificationRoutes: Route[] = [
  {
    name: 'InterventionEntry',
    getComponent: () => InterventionNavigatorContainer,
    options: properties =>
      getInterventionHeader(properties, translate('intervention_complete_profile')),
  },
  laterStep({
    name: 'MarketplaceSignupIdVerificationSuccess',
    getComponent: () => MarketplaceSignupIdVerificationSuccess,
    options: maybeGetHeaderWithName(),
  }),
  {name: 'KycConfirmed', getComponent: () => KycConfirmed, options: maybeGetHeaderWithName()},
  {name: 'KycMaxVerificationAttempts', getComponent: () => KycMaxVerificationAttemptsScreen},
];
