import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, render} from '@testing-library/react';
import {Provider} from 'react-redux';
import {StackNavigatorScreenOptions} from '#/components/headers/screenOptions';
import {getCurrentScreen, navigate, navigateByName, navigationRef} from '#/core/navigation';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {loggedInRoutes} from './loggedInRoutes';

jest.mock('#/svg/illustrations/ConfirmationIllustration', () => ({
  ConfirmationIllustration: () => 'CONFIRMED',
}));

/** POST requests that change no data. */
const READ_ONLY_REQUESTS = [
  'commerce/store/auth/tavu/token',
  'onfido/create-applicant',
  'profile/identity-verification/status',
  'search',
];

const Stack = createStackNavigator();

function findFaults(name: string): string[] {
  const changes = backEnd.requests.filter(
    ({method, path}) => method !== 'GET' && !READ_ONLY_REQUESTS.includes(path),
  );
  const isConfirmed = document.body.textContent?.includes('CONFIRMED');
  const isDeadEnd =
    getCurrentScreen()?.name !== 'Home' && !document.querySelector('button, [role=button]');
  return [
    ...changes.map(({path}) => `${name} sends ${path}`),
    ...(isConfirmed ? [`${name} confirms something that was not requested`] : []),
    ...(isDeadEnd ? [`${name} has no button`] : []),
  ];
}

test('a deep link to any screen changes no data, and the screen has a button', async () => {
  jest.useFakeTimers();
  // Hide the deprecation warning that React Navigation's header causes.
  jest.spyOn(console, 'warn').mockImplementation();
  backEnd.open();
  const store = createSignedInStore();
  store.dispatch(gotBootstrapResponse({}));
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{...StackNavigatorScreenOptions, animation: 'none'}}>
          <Stack.Screen component={() => null} name="Home" options={{headerShown: false}} />
          {loggedInRoutes.map(route => (
            <Stack.Screen key={route.name} {...route} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const faults: string[] = [];
  for (const {name} of loggedInRoutes) {
    backEnd.requests = [];
    await act(async () => void navigateByName(name, {deepLinkParams: {screenName: name}}));
    await wait(100);
    faults.push(...findFaults(name));
    await act(async () => void navigate({routeName: 'Home'}));
  }
  expect(faults).toEqual([]);
}, 120_000);
