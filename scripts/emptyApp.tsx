import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {configureStore, createReducer} from '@reduxjs/toolkit';
import {registerRootComponent} from 'expo';
import {useEffect, useState} from 'react';
import {Pressable, Text} from 'react-native';
import {Provider as ComponentKit} from 'react-native-paper';
import {Provider as StoreProvider} from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import {launchScreen} from '../src/platform/launchScreen';

const sagas = createSagaMiddleware();
const store = configureStore({
  reducer: {nothing: createReducer(0, () => {})},
  middleware: () => [sagas] as never,
});
sagas.run(function* () {});

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();

function EmptyScreen() {
  const [presses, setPresses] = useState(0);
  useEffect(() => {
    launchScreen.hide();
  }, []);
  return (
    <Pressable onPress={() => setPresses(presses + 1)} role="button">
      <Text>Pressed {presses} times</Text>
    </Pressable>
  );
}

const EmptyTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen component={EmptyScreen} name="Home" />
  </Tabs.Navigator>
);

/** An app with Tavu's main packages, but only one empty screen. `npm run speed` compares Tavu with it. */
registerRootComponent(() => (
  <StoreProvider store={store}>
    <ComponentKit>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          <Stack.Screen component={EmptyTabs} name="Main" />
        </Stack.Navigator>
      </NavigationContainer>
    </ComponentKit>
  </StoreProvider>
));
