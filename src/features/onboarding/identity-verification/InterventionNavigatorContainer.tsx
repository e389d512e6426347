import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {Route} from '#/components/headers/screenOptions';
import {LoadingView} from '#/components/messages/LoadingView';
import {RouteStack} from '#/components/screens/RouteStack';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {useInterval} from '#/core/useInterval';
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

const RESULT_TIMEOUT_MS = 5000;

type InterventionNavigatorProps = {route: {params?: RouteParams['InterventionEntry']}};

/**
 * Shows the steps of an identity verification under one header. The back end decides which steps are needed.
 */
export function InterventionNavigatorContainer({route}: InterventionNavigatorProps) {
  const step = useSelector(({kyc}: RootState) => getFirstStep(kyc, route.params?.isLoanRejected));
  const [firstStep, setFirstStep] = useState(step);
  const dispatch = useDispatch();

  if (!firstStep && step) {
    setFirstStep(step);
  }
  // Fetch the result of the documents that the user has sent. If it is bad, the next rejected loan requires
  // other documents.
  useOnOpening(
    () => (!firstStep || firstStep === 'VerifySuccess') && dispatch(getUserVerificationStatus()),
  );
  // Without a result, let the user send documents.
  useInterval(!firstStep, RESULT_TIMEOUT_MS, () => setFirstStep('INEVerifyIntervention'));
  return firstStep ? (
    <RouteStack areSteps initialRouteName={firstStep} routes={interventionRoutes} />
  ) : (
    <LoadingView />
  );
}
