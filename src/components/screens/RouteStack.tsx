import {createStackNavigator} from '@react-navigation/stack';
import {type Route, StackNavigatorScreenOptions} from '#/components/headers/screenOptions';
import {screenLayout} from '#/components/messages/ErrorBoundary';
import type {RouteName} from '#/core/navigation';

interface RouteStackProps {
  routes: Route[];
  /** The route that opens first. The default is the first of `routes`. */
  initialRouteName?: RouteName;
  /** Whether the routes are steps of a single outer route. They then share its header. */
  areSteps?: boolean;
}

const Stack = createStackNavigator();

/** A stack navigator for the given routes. */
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
