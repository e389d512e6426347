import {useState} from 'react';
import {useSelector} from 'react-redux';
import type {Route} from '#/components/headers/screenOptions';
import {RouteStack} from '#/components/screens/RouteStack';
import type {RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {DebitCardInterventionScreen} from './screens/DebitCardInterventionScreen';
import {InterventionSuccessScreen} from './screens/InterventionSuccessScreen';
import {VerifyIDInterventionScreen} from './screens/VerifyIDInterventionScreen';
import {getFirstStep} from './steps';

const interventionRoutes: Route[] = [
  {name: 'DebitCardIntervention', getComponent: () => DebitCardInterventionScreen},
  {name: 'INEVerifyIntervention', getComponent: () => VerifyIDInterventionScreen},
  {name: 'VerifySuccess', getComponent: () => InterventionSuccessScreen},
];

type InterventionNavigatorProps = {route: {params?: RouteParams['InterventionEntry']}};

/**
 * Shows the steps of an identity verification under one header. The back end decides which steps are needed.
 */
export function InterventionNavigatorContainer({route}: InterventionNavigatorProps) {
  const steps = useSelector(({kyc}: RootState) => kyc.processedVerificationSteps);
  const [firstStep] = useState(() => getFirstStep(steps, route.params?.isLoanRejected));
  return <RouteStack areSteps initialRouteName={firstStep} routes={interventionRoutes} />;
}
