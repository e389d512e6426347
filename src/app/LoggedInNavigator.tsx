import {NavigationContainer} from '@react-navigation/native';
import {useLayoutEffect} from 'react';
import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {ErrorBoundary} from '#/components/messages/ErrorBoundary';
import {RouteStack} from '#/components/screens/RouteStack';
import {ServerActionsProvider} from '#/components/serverActions';
import {navigationRef} from '#/core/navigation';
import {startServerAction} from '#/features/home/server-actions/startServerAction';
import {statusBar} from '#/platform/statusBar';
import {TransactionBlockingActionCooldownSheet} from '#/session/transaction-blocking/TransactionBlockingActionCooldownSheet';
import {theme} from '#/theme/theme';
import {loggedInRoutes} from './loggedInRoutes';
import {InAppNotificationWrapper} from './notifications/InAppNotificationWrapper';
import {MainTabNav} from './tabs/MainTabNav';

const routes: Route[] = [
  {name: 'Home', getComponent: () => MainTabNav, options: maybeGetHeaderWithName()},
  ...loggedInRoutes,
];

/** All screens for logged-in users. */
export function WrappedLoggedInNavigatorContainer() {
  // Use a layout effect: a normal one would run after the effects of the first screen, and overwrite the
  // status bar's colour that the screen has set.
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
          <RouteStack routes={routes} />
        </NavigationContainer>
      </InAppNotificationWrapper>
      <ErrorBoundary isPart>
        <TransactionBlockingActionCooldownSheet />
      </ErrorBoundary>
    </ServerActionsProvider>
  );
}
