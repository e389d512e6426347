import type {ExpoConfig} from 'expo/config';

const BRAND_BLUE = '#067BF2';
const {
  EXPO_PUBLIC_BRANCH_KEY: branchKey,
  EXPO_PUBLIC_FACEBOOK_APP_ID: facebookAppId,
  EXPO_PUBLIC_GOOGLE_SERVICES_FILE_ANDROID: androidGoogleServicesFile,
  EXPO_PUBLIC_GOOGLE_SERVICES_FILE_IOS: iosGoogleServicesFile,
  EXPO_PUBLIC_LINK_DOMAIN: linkDomain,
  FACEBOOK_CLIENT_TOKEN: facebookClientToken,
} = process.env;

const hasFirebase = Boolean(androidGoogleServicesFile && iosGoogleServicesFile);

const FONTS = [
  'Manrope-Bold',
  'Manrope-Light',
  'Manrope-Regular',
  'Nunito-Light',
  'NunitoSans-Bold',
  'NunitoSans-Regular',
].map(name => `./assets/fonts/${name}.ttf`);

const FIREBASE_PODS = [
  'RNFBApp',
  'RNFBAnalytics',
  'RNFBCrashlytics',
  'RNFBMessaging',
  'RNFBRemoteConfig',
];

type Plugins = NonNullable<ExpoConfig['plugins']>;

/** The plugins that can't do without their settings. */
const servicePlugins: Plugins = [
  ...(hasFirebase ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics'] : []),
  ...(branchKey
    ? ([['@config-plugins/react-native-branch', {apiKey: branchKey}]] satisfies Plugins)
    : []),
  ...(facebookAppId
    ? ([
        [
          'react-native-fbsdk-next',
          {
            appID: facebookAppId,
            clientToken: facebookClientToken,
            displayName: 'Tavu',
            scheme: `fb${facebookAppId}`,
          },
        ],
      ] satisfies Plugins)
    : []),
];

const config: ExpoConfig = {
  name: 'Tavu',
  slug: 'tavu',
  scheme: 'tavu',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  locales: {
    en: {
      ios: {
        NSLocationWhenInUseUsageDescription:
          'Tavu uses your location to review your application and to protect your purchases.',
        NSUserTrackingUsageDescription:
          'Tavu uses this to learn which advertisements brought you here.',
      },
    },
  },
  ios: {
    bundleIdentifier: 'co.tavu.tavu',
    infoPlist: {
      CFBundleDevelopmentRegion: 'es',
      // The app-events package starts with the app, and must keep silent until it is told to.
      FacebookAutoLogAppEventsEnabled: false,
      FacebookAdvertiserIDCollectionEnabled: false,
    },
    ...(hasFirebase && {
      googleServicesFile: iosGoogleServicesFile,
      entitlements: {'aps-environment': 'development'},
    }),
    ...(linkDomain && {associatedDomains: [`applinks:${linkDomain}`]}),
  },
  android: {
    package: 'co.tavu.tavu',
    adaptiveIcon: {foregroundImage: './assets/adaptive-icon.png', backgroundColor: BRAND_BLUE},
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    ...(hasFirebase && {googleServicesFile: androidGoogleServicesFile}),
    ...(linkDomain && {
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          data: [{scheme: 'https', host: linkDomain}],
          category: ['BROWSABLE', 'DEFAULT'],
        },
      ],
    }),
  },
  web: {bundler: 'metro', output: 'single'},
  plugins: [
    ['expo-secure-store', {faceIDPermission: false}],
    'expo-localization',
    ['expo-font', {fonts: FONTS}],
    [
      'expo-splash-screen',
      {image: './assets/launch.png', imageWidth: 200, backgroundColor: BRAND_BLUE},
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission:
          'Tavu usa tu ubicación para revisar tu solicitud y proteger tus compras.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-tracking-transparency',
      {userTrackingPermission: 'Tavu lo usa para saber qué anuncios te trajeron aquí.'},
    ],
    ['@stripe/stripe-react-native', {}],
    [
      'react-native-notify-kit',
      {
        android: {
          icons: [{name: 'ic_notification', type: 'small', path: './assets/ic_notification.png'}],
        },
      },
    ],
    // Firebase builds on iOS only with these.
    ['expo-build-properties', {ios: {useFrameworks: 'static', forceStaticLinking: FIREBASE_PODS}}],
    ...servicePlugins,
    './scripts/withNativeProjects.ts',
  ],
};

export default config;
