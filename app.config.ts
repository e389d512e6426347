import type {ExpoConfig} from 'expo/config';

const config: ExpoConfig = {
  name: 'Tavu',
  slug: 'tavu',
  scheme: 'tavu',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  ios: {bundleIdentifier: 'co.tavu.tavu'},
  android: {package: 'co.tavu.tavu'},
  web: {bundler: 'metro', output: 'single'},
  plugins: ['expo-secure-store', 'expo-localization'],
};

export default config;
