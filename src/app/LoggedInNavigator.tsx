import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {useLayoutEffect} from 'react';
import {
  maybeGetHeaderWithName,
  StackNavigatorScreenOptions,
} from '#/components/headers/screenOptions';
import {FaultBoundary, screenLayout} from '#/components/messages/FaultBoundary';
import {ServerActionsProvider} from '#/components/serverActions';
import {navigationRef} from '#/core/navigation';
import {startServerAction} from '#/features/home/server-actions/startServerAction';
import {statusBar} from '#/platform/statusBar';
import {TransactionBlockingActionCooldownSheet} from '#/session/transaction-blocking/TransactionBlockingActionCooldownSheet';
import {theme} from '#/theme/theme';
import {loggedInRoutes} from './loggedInRoutes';
import {InAppNotificationWrapper} from './notifications/InAppNotificationWrapper';
import {MainTabNav} from './tabs/MainTabNav';

const Stack = createStackNavigator();

/** The whole app for a person who has signed in and whom no gate stops. */
export function WrappedLoggedInNavigatorContainer() {
  // Before the first screen asks for light content.
  useLayoutEffect(() => statusBar.setContent('dark'), []);
  return (
    <ServerActionsProvider start={startServerAction}>
      <InAppNotificationWrapper>
        <NavigationContainer
          documentTitle={{enabled: false}}
          navigationInChildEnabled
          ref={navigationRef}
          theme={theme}
        >
          <Stack.Navigator screenLayout={screenLayout} screenOptions={StackNavigatorScreenOptions}>
            <Stack.Screen name="Home" component={MainTabNav} options={maybeGetHeaderWithName()} />
            {loggedInRoutes.map(route => (
              <Stack.Screen key={route.name} {...route} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </InAppNotificationWrapper>
      <FaultBoundary isPart>
        <TransactionBlockingActionCooldownSheet />
      </FaultBoundary>
    </ServerActionsProvider>
  );
}
