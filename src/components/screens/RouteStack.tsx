import {createStackNavigator} from '@react-navigation/stack';
import {type Route, StackNavigatorScreenOptions} from '#/components/headers/screenOptions';
import {screenLayout} from '#/components/messages/ErrorBoundary';
import type {RouteName} from '#/core/navigation';

interface RouteStackProps {
  routes: Route[];
  /** The one that opens first. Without it, that is the first in the list. */
  initialRouteName?: RouteName;
  /** They are the steps of one route, under its header. */
  areSteps?: boolean;
}

const Stack = createStackNavigator();

/** A navigator for these routes. */
export const RouteStack = ({routes, initialRouteName, areSteps = false}: RouteStackProps) => (
  <Stack.Navigator
    initialRouteName={initialRouteName}
    screenLayout={screenLayout}
    screenOptions={{...StackNavigatorScreenOptions, headerShown: !areSteps}}
  >
    {routes.map(route => (
      <Stack.Screen key={route.name} {...route} />
    ))}
  </Stack.Navigator>
);
