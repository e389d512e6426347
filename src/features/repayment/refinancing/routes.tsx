import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {translate} from '#/localisation/i18n';
import {LoanRefinancingConfimationScreen} from './LoanRefinancingConfimationScreen';
import {LoanRefinancingPaymentOptionsScreen} from './LoanRefinancingPaymentOptionsScreen';
import {LoanRefinancingSuccessScreen} from './LoanRefinancingSuccessScreen';
import {TabOneScreen} from './TabOneScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    LoanRefinancingPaymentOptions: undefined;
    LoanRefinancingConfimation: undefined;
    LoanRefinancingFingerPrint: undefined;
    LoanRefinancingSuccess: undefined;
  }
}

const options = maybeGetHeaderWithName(translate('loan_refinancing_nav_header'));

export const refinancingRoutes: Route[] = [
  {
    name: 'LoanRefinancingPaymentOptions',
    getComponent: () => LoanRefinancingPaymentOptionsScreen,
    options,
  },
  {
    name: 'LoanRefinancingConfimation',
    getComponent: () => LoanRefinancingConfimationScreen,
    options,
  },
  {
    name: 'LoanRefinancingFingerPrint',
    getComponent: () => TabOneScreen,
    // Disable the gesture for going back, because a finger that slips off the button would close the screen.
    options: {...maybeGetHeaderWithName(), gestureEnabled: false},
  },
  laterStep({
    name: 'LoanRefinancingSuccess',
    getComponent: () => LoanRefinancingSuccessScreen,
    options: maybeGetHeaderWithName(),
  }),
];
