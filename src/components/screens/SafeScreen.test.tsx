import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {render, screen} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {SafeScreen} from '#/components/screens/SafeScreen';

const insets = {top: 47, left: 0, right: 0, bottom: 34};

const Content = () => (
  <SafeScreen testID="screen">
    <SafeScreen testID="part" />
  </SafeScreen>
);

const Stack = createStackNavigator();
const StackScreen = ({headerShown}: {headerShown: boolean}) => (
  <Stack.Navigator screenOptions={{headerShown}}>
    <Stack.Screen component={Content} name="Screen" />
  </Stack.Navigator>
);

const Tabs = createBottomTabNavigator();
const TabScreen = () => (
  <Tabs.Navigator screenOptions={{headerShown: false}}>
    <Tabs.Screen component={Content} name="Tab" />
  </Tabs.Navigator>
);

test.each([
  {place: 'alone', navigator: <StackScreen headerShown={false} />, top: 47, bottom: 34},
  {place: 'under a header', navigator: <StackScreen headerShown />, top: 0, bottom: 34},
  {place: 'in the tabs', navigator: <TabScreen />, top: 47, bottom: 0},
])('a screen $place only has padding next to the system bars', ({navigator, top, bottom}) => {
  render(
    <SafeAreaInsetsContext value={insets}>
      <NavigationContainer>{navigator}</NavigationContainer>
    </SafeAreaInsetsContext>,
  );
  const getPadding = (id: string) => {
    const {paddingTop, paddingBottom} = getComputedStyle(screen.getByTestId(id));
    return [paddingTop, paddingBottom];
  };
  expect(getPadding('screen')).toEqual([`${top}px`, `${bottom}px`]);
  expect(getPadding('part')).toEqual(['0px', '0px']);
});
