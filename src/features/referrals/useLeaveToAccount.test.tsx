import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, render} from '@testing-library/react';
import {navigateBack, navigateByName, navigationRef} from '#/core/navigation';
import {useLeaveToAccount} from './useLeaveToAccount';

const Stack = createStackNavigator();
const Other = () => null;

function List() {
  useLeaveToAccount();
  return null;
}

function open(names: string[]) {
  const routes = names.map(name => ({name}));
  render(
    <NavigationContainer initialState={{index: routes.length - 1, routes}} ref={navigationRef}>
      <Stack.Navigator screenOptions={{animation: 'none'}}>
        {['Home', 'Account', 'Inbox', 'ContactPermissions', 'ReferralsRewards'].map(name => (
          <Stack.Screen component={Other} key={name} name={name} />
        ))}
        <Stack.Screen component={List} name="ReferralsV2" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const getCurrentRouteName = () => navigationRef.getCurrentRoute()?.name;

test.each([
  [['Home', 'ReferralsV2'], 'Home'],
  [['Home', 'ContactPermissions', 'ReferralsV2'], 'ContactPermissions'],
  [['Home', 'Inbox', 'ContactPermissions', 'ReferralsV2'], 'Account'],
  [['Home', 'Inbox', 'ReferralsV2', 'ReferralsRewards'], 'ReferralsV2'],
])('if the open screens are %j, going back leads to %s', (names, front) => {
  open(names);
  act(() => {
    navigateBack();
  });
  expect(getCurrentRouteName()).toBe(front);
});

test('opening the inbox from the referral programme does not open the account instead', () => {
  open(['Home', 'Inbox', 'ContactPermissions', 'ReferralsV2']);
  act(() => {
    navigateByName('Inbox');
  });
  expect(getCurrentRouteName()).toBe('Inbox');
});
