import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {render} from '@testing-library/react';
import {Provider} from 'react-redux';
import type {Route} from '#/components/headers/screenOptions';
import {ServerActionsProvider} from '#/components/serverActions';
import {navigationRef, type RouteName} from '#/core/navigation';
import type {createStore} from './store';

const Stack = createStackNavigator();
const Empty = () => null;

type TestRoute = Pick<Route, 'name'> & Partial<Route>;

/**
 * Renders the routes in a navigator, and opens the first one or `initialRouteName`. Routes without a
 * component are empty screens.
 */
export const renderRoutes = (
  store: ReturnType<typeof createStore>,
  routes: TestRoute[],
  initialRouteName?: RouteName,
) =>
  render(
    <Provider store={store}>
      <ServerActionsProvider start={() => {}}>
        <NavigationContainer navigationInChildEnabled ref={navigationRef}>
          <Stack.Navigator initialRouteName={initialRouteName} screenOptions={{animation: 'none'}}>
            {routes.map(({getComponent = () => Empty, ...route}) => (
              <Stack.Screen getComponent={getComponent} key={route.name} {...route} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </ServerActionsProvider>
    </Provider>,
  );
