import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {StackNavigatorScreenOptions} from '#/components/headers/screenOptions';
import {screenLayout} from '#/components/messages/FaultBoundary';
import {navigationRef} from '#/core/navigation';
import {theme} from '#/theme/theme';
import {loggedOutRoutes} from './routes';
import {useFlowOfScreen} from './useFlowOfScreen';

const LoggedOutStackNavigator = createStackNavigator();

/** The whole app for a person who is not signed in. */
export function WrappedLoggedOutNavigatorContainer() {
  const returnToFlow = useFlowOfScreen();
  return (
    <NavigationContainer
      documentTitle={{enabled: false}}
      navigationInChildEnabled
      onReady={returnToFlow}
      onStateChange={returnToFlow}
      ref={navigationRef}
      theme={theme}
    >
      <LoggedOutStackNavigator.Navigator
        screenLayout={screenLayout}
        screenOptions={StackNavigatorScreenOptions}
      >
        {loggedOutRoutes.map(route => (
          <LoggedOutStackNavigator.Screen key={route.name} {...route} />
        ))}
      </LoggedOutStackNavigator.Navigator>
    </NavigationContainer>
  );
}
