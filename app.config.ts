import type {ExpoConfig} from 'expo/config';

const BRAND_BLUE = '#067BF2';
/** The ground of the first screen, which takes the place of the launch screen. */
const START_BLUE = '#0069E0';
const {
  EXPO_PUBLIC_BRANCH_KEY: branchKey,
  EXPO_PUBLIC_FACEBOOK_APP_ID: facebookAppId,
  EXPO_PUBLIC_GOOGLE_SERVICES_FILE_ANDROID: androidGoogleServicesFile,
  EXPO_PUBLIC_GOOGLE_SERVICES_FILE_IOS: iosGoogleServicesFile,
  EXPO_PUBLIC_LINK_DOMAIN: linkDomain,
  FACEBOOK_CLIENT_TOKEN: facebookClientToken,
} = process.env;

const hasFirebase = Boolean(androidGoogleServicesFile && iosGoogleServicesFile);

/** Why the system's own questions are asked, in the languages of the app. */
const PURPOSES = {
  es: {
    NSCameraUsageDescription: 'Tavu usa tu cámara para leer el código de barras de tus recibos.',
    NSLocationWhenInUseUsageDescription:
      'Tavu usa tu ubicación para revisar tu solicitud y proteger tus compras.',
    NSUserTrackingUsageDescription: 'Tavu lo usa para saber qué anuncios te trajeron aquí.',
  },
  en: {
    NSCameraUsageDescription: 'Tavu uses your camera to read the barcodes of your bills.',
    NSLocationWhenInUseUsageDescription:
      'Tavu uses your location to review your application and to protect your purchases.',
    NSUserTrackingUsageDescription:
      'Tavu uses this to learn which advertisements brought you here.',
  },
};

/** What packages ask for on Android, for parts of theirs that the app doesn't use. */
const UNUSED_PERMISSIONS = [
  'DOWNLOAD_WITHOUT_NOTIFICATION',
  'FOREGROUND_SERVICE',
  'READ_EXTERNAL_STORAGE',
  'RECEIVE_BOOT_COMPLETED',
  'SCHEDULE_EXACT_ALARM',
  'SYSTEM_ALERT_WINDOW',
  'WRITE_EXTERNAL_STORAGE',
].map(name => `android.permission.${name}`);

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
  locales: {es: {ios: PURPOSES.es}, en: {ios: PURPOSES.en}},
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
    blockedPermissions: UNUSED_PERMISSIONS,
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
    'expo-system-ui',
    ['expo-font', {fonts: FONTS}],
    [
      'expo-splash-screen',
      {image: './assets/launch.png', imageWidth: 200, backgroundColor: START_BLUE},
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: PURPOSES.es.NSLocationWhenInUseUsageDescription,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-camera',
      {
        cameraPermission: PURPOSES.es.NSCameraUsageDescription,
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-tracking-transparency',
      {userTrackingPermission: PURPOSES.es.NSUserTrackingUsageDescription},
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
