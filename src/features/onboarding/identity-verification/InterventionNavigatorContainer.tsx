import {createStackNavigator} from '@react-navigation/stack';
import {useState} from 'react';
import {useSelector} from 'react-redux';
import {type Route, StackNavigatorScreenOptions} from '#/components/headers/screenOptions';
import {screenLayout} from '#/components/messages/FaultBoundary';
import type {RootState} from '#/core/state';
import {DebitCardInterventionScreen} from './screens/DebitCardInterventionScreen';
import {InterventionSuccessScreen} from './screens/InterventionSuccessScreen';
import {VerifyIDInterventionScreen} from './screens/VerifyIDInterventionScreen';
import {getFirstStep} from './steps';

const interventionRoutes: Omit<Route, 'options'>[] = [
  {name: 'DebitCardIntervention', getComponent: () => DebitCardInterventionScreen},
  {name: 'INEVerifyIntervention', getComponent: () => VerifyIDInterventionScreen},
  {name: 'VerifySuccess', getComponent: () => InterventionSuccessScreen},
];

const InterventionNavigator = createStackNavigator();

/** The back end's questions for a user, step by step, under one header. */
export function InterventionNavigatorContainer() {
  const steps = useSelector(({kyc}: RootState) => kyc.processedVerificationSteps);
  const [firstStep] = useState(() => getFirstStep(steps));
  return (
    <InterventionNavigator.Navigator
      initialRouteName={firstStep}
      screenLayout={screenLayout}
      screenOptions={{...StackNavigatorScreenOptions, headerShown: false}}
    >
      {interventionRoutes.map(route => (
        <InterventionNavigator.Screen key={route.name} {...route} />
      ))}
    </InterventionNavigator.Navigator>
  );
}
