import * as SplashScreen from 'expo-splash-screen';

export const launchScreen = {
  keep: () => SplashScreen.preventAutoHideAsync(),
  hide: () => SplashScreen.hideAsync(),
};
