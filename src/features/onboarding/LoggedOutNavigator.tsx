import {NavigationContainer} from '@react-navigation/native';
import {RouteStack} from '#/components/screens/RouteStack';
import {navigationRef} from '#/core/navigation';
import {theme} from '#/theme/theme';
import {loggedOutRoutes} from './routes';
import {useRestoredAuthFlow} from './useRestoredAuthFlow';

const LoggedOutStackNavigator = () => <RouteStack routes={loggedOutRoutes} />;

/** Contains all screens for users who aren't signed in. */
export function WrappedLoggedOutNavigatorContainer() {
  const returnToFlow = useRestoredAuthFlow();
  return (
    <NavigationContainer
      documentTitle={{enabled: false}}
      navigationInChildEnabled
      onReady={returnToFlow}
      onStateChange={returnToFlow}
      ref={navigationRef}
      theme={theme}
    >
      <LoggedOutStackNavigator />
    </NavigationContainer>
  );
}
