import {useState} from 'react';
import {useStore} from 'react-redux';
import type {Route} from '#/components/headers/screenOptions';
import {RouteStack} from '#/components/screens/RouteStack';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {getUserVerificationStatus} from '#/session/featureActions';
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
  const {dispatch, getState} = useStore<RootState>();
  const [firstStep] = useState(() => getFirstStep(getState().kyc, route.params?.isLoanRejected));

  // Fetch the result of the documents that the user has sent. If it is bad, the next rejected loan requires
  // other documents.
  useOnOpening(() => firstStep === 'VerifySuccess' && dispatch(getUserVerificationStatus()));
  return <RouteStack areSteps initialRouteName={firstStep} routes={interventionRoutes} />;
}
