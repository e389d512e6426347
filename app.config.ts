import type {ExpoConfig} from 'expo/config';

const BRAND_BLUE = '#067BF2';
/** The background of the buttons, the launch screen and the first screen that follows it. */
const START_BLUE = '#0069E0';
const ICON = './assets/icon.png';
const ADAPTIVE_ICON = './assets/adaptive-icon.png';
const {
  BUILD_NUMBER: buildNumber,
  EXPO_PUBLIC_BACK_END_ADDRESS: backEndAddress,
  EXPO_PUBLIC_BRANCH_KEY: branchKey,
  EXPO_PUBLIC_FACEBOOK_APP_ID: facebookAppId,
  EXPO_PUBLIC_GOOGLE_SERVICES_FILE_ANDROID: androidGoogleServicesFile,
  EXPO_PUBLIC_GOOGLE_SERVICES_FILE_IOS: iosGoogleServicesFile,
  EXPO_PUBLIC_LINK_DOMAIN: linkDomain,
  FACEBOOK_CLIENT_TOKEN: facebookClientToken,
  UPDATES_ADDRESS: updatesAddress,
  UPDATES_CERTIFICATE: updatesCertificate,
} = process.env;

/**
 * Settings that only work in pairs. With only one of them, Facebook's package crashes the app at the start,
 * installed apps run updates from anyone, and the other services are silently off.
 */
const PAIRS = [
  ['EXPO_PUBLIC_GOOGLE_SERVICES_FILE_ANDROID', 'EXPO_PUBLIC_GOOGLE_SERVICES_FILE_IOS'],
  ['UPDATES_ADDRESS', 'UPDATES_CERTIFICATE'],
  ['EXPO_PUBLIC_SIFT_ACCOUNT_ID', 'EXPO_PUBLIC_SIFT_BEACON_KEY'],
  ['EXPO_PUBLIC_FACEBOOK_APP_ID', 'FACEBOOK_CLIENT_TOKEN'],
  ['EXPO_PUBLIC_AWS_IDENTITY_POOL_ID', 'EXPO_PUBLIC_AWS_PERSONALIZE_TRACKING_ID'],
] as const;

function checkSettings() {
  for (const [one, other] of PAIRS) {
    if (!process.env[one] !== !process.env[other]) {
      throw new Error(`${one} and ${other} need each other`);
    }
  }
  if (backEndAddress && !/^https?:\/\/[^/]/.test(backEndAddress)) {
    throw new Error('EXPO_PUBLIC_BACK_END_ADDRESS must be like https://api.example.com/');
  }
}

// A test reads this file, but must not fail because of `.env`.
if (process.env.NODE_ENV !== 'test') {
  checkSettings();
}

const hasFirebase = Boolean(androidGoogleServicesFile && iosGoogleServicesFile);

/**
 * The reasons that iOS shows when the app requests a permission. Apple requires one for every permission that
 * a package could request, even if the app never does: motion, photos and NFC.
 */
const PURPOSES = {
  es: {
    NFCReaderUsageDescription: 'Tavu lee el chip de tu identificación para verificar tu identidad.',
    NSCameraUsageDescription:
      'Tavu usa tu cámara para leer el código de barras de tus recibos y para verificar tu identidad.',
    NSContactsUsageDescription:
      'Tavu envía tus contactos a sus servidores para mostrarte a qué amigos puedes invitar.',
    NSLocationWhenInUseUsageDescription:
      'Tavu usa tu ubicación para revisar tu solicitud y proteger tus compras.',
    NSMicrophoneUsageDescription: 'Tavu graba un video de tu cara para verificar tu identidad.',
    NSMotionUsageDescription: 'Tavu usa el movimiento de tu teléfono para detectar fraudes.',
    NSPhotoLibraryUsageDescription: 'Tavu solo usa las fotos que tú elijas.',
    NSUserTrackingUsageDescription: 'Tavu lo usa para saber qué anuncios te trajeron aquí.',
  },
  en: {
    NFCReaderUsageDescription: 'Tavu reads the chip of your identity card to verify your identity.',
    NSCameraUsageDescription:
      'Tavu uses your camera to read the barcodes of your bills and to verify your identity.',
    NSContactsUsageDescription:
      'Tavu sends your contacts to its servers to show you which friends you can invite.',
    NSLocationWhenInUseUsageDescription:
      'Tavu uses your location to review your application and to protect your purchases.',
    NSMicrophoneUsageDescription: 'Tavu records a video of your face to verify your identity.',
    NSMotionUsageDescription: 'Tavu uses the motion of your phone to detect fraud.',
    NSPhotoLibraryUsageDescription: 'Tavu only uses the photos that you choose.',
    NSUserTrackingUsageDescription:
      'Tavu uses this to learn which advertisements brought you here.',
  },
};

/** Android permissions that packages declare for features that the app doesn't use. */
const UNUSED_PERMISSIONS = [
  'ACCESS_NOTIFICATION_POLICY',
  'DOWNLOAD_WITHOUT_NOTIFICATION',
  'FOREGROUND_SERVICE',
  'RECEIVE_BOOT_COMPLETED',
  'SCHEDULE_EXACT_ALARM',
  'SYSTEM_ALERT_WINDOW',
  'WRITE_CONTACTS',
];

/** Google Play rejects a lending app that declares any of these. */
const PERMISSIONS_REFUSED_TO_LENDERS = [
  'ACCESS_FINE_LOCATION',
  'QUERY_ALL_PACKAGES',
  'READ_CONTACTS',
  'READ_EXTERNAL_STORAGE',
  'READ_MEDIA_IMAGES',
  'READ_MEDIA_VIDEO',
  'READ_PHONE_NUMBERS',
  'WRITE_EXTERNAL_STORAGE',
];

const FONTS = [
  'Manrope-Bold',
  'Manrope-Light',
  'Manrope-Regular',
  'Nunito-Light',
  'NunitoSans-Bold',
  'NunitoSans-Regular',
].map(name => `./assets/fonts/${name}.ttf`);

/** Pods that only find React Native's headers if they are static libraries. */
const STATIC_PODS = [
  'RNFBApp',
  'RNFBAnalytics',
  'RNFBCrashlytics',
  'RNFBMessaging',
  'RNFBRemoteConfig',
  'onfido-react-native-sdk',
  'sift-react-native',
];

/**
 * The app icons, with their background colours on Android. The back end refers to them by name. Never remove one:
 * an update would hide the app from the Android users who have it, because all other icons stay disabled.
 */
const LAUNCHER_ICONS = Object.entries({
  Tavu: BRAND_BLUE,
  TavuLauncherAlt: '#1B2342',
  TavuLauncherLagoon: '#0B8085',
  TavuLauncherGrapefruit: '#D43A50',
  TavuLauncherPeach: '#E0703A',
  TavuLauncherViolet: '#7A52E0',
}).map(([name, backgroundColor]) => ({
  name,
  ios: name === 'Tavu' ? ICON : `./assets/launcher/${name}.png`,
  android: {foregroundImage: ADAPTIVE_ICON, backgroundColor},
}));

type Plugins = NonNullable<ExpoConfig['plugins']>;

/** Plugins that fail without the settings of their service. */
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
  icon: ICON,
  primaryColor: START_BLUE,
  platforms: ['ios', 'android', 'web'],
  locales: {es: {ios: PURPOSES.es}, en: {ios: PURPOSES.en}},
  ios: {
    bundleIdentifier: 'co.tavu.tavu',
    buildNumber: buildNumber || '1',
    // The app only encrypts with iOS and HTTPS. Without this setting, App Store Connect asks about each build, and
    // doesn't send it to testers before it has an answer.
    config: {usesNonExemptEncryption: false},
    infoPlist: {
      CFBundleDevelopmentRegion: 'es',
      ...PURPOSES.es,
      // Facebook's SDK starts with the app, but must not send anything until the app turns it on.
      FacebookAutoLogAppEventsEnabled: false,
      FacebookAdvertiserIDCollectionEnabled: false,
      // Newer versions of iOS only take the status bar style from the view controller: see
      // `StatusBarModule.swift`.
      UIViewControllerBasedStatusBarAppearance: true,
    },
    ...(hasFirebase && {
      googleServicesFile: iosGoogleServicesFile,
      entitlements: {'aps-environment': 'development'},
    }),
    ...(linkDomain && {associatedDomains: [`applinks:${linkDomain}`]}),
  },
  android: {
    package: 'co.tavu.tavu',
    // This colour is visible for a moment while the keyboard opens or closes. By default, it is nearly black on
    // phones in dark mode.
    backgroundColor: '#FFFFFF',
    // A backup would only contain the data of third-party packages. If Android restored it after a reinstall,
    // Branch wouldn't look for the friend's link that has led to the installation.
    allowBackup: false,
    versionCode: Number(buildNumber || 1),
    adaptiveIcon: {foregroundImage: ADAPTIVE_ICON, backgroundColor: BRAND_BLUE},
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    blockedPermissions: [...UNUSED_PERMISSIONS, ...PERMISSIONS_REFUSED_TO_LENDERS].map(
      name => `android.permission.${name}`,
    ),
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
  ...(updatesAddress && {
    runtimeVersion: {policy: 'appVersion'},
    updates: {
      url: updatesAddress,
      codeSigningCertificate: updatesCertificate,
      codeSigningMetadata: {keyid: 'main', alg: 'rsa-v1_5-sha256'},
    },
  }),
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
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
      },
    ],
    ['expo-camera', {recordAudioAndroid: false}],
    'expo-contacts',
    'expo-tracking-transparency',
    ['@stripe/stripe-react-native', {}],
    [
      'react-native-notify-kit',
      {
        android: {
          icons: [{name: 'ic_notification', type: 'small', path: './assets/ic_notification.png'}],
        },
      },
    ],
    // The last plugin changes the manifest first, so `withLauncherEntries` can edit the entries of the icons.
    './scripts/withLauncherEntries.ts',
    ['expo-alternate-app-icons', LAUNCHER_ICONS],
    [
      'expo-build-properties',
      {
        android: {
          // Several encryption libraries contain this file, and Gradle fails on duplicates.
          packagingOptions: {exclude: ['META-INF/versions/9/OSGI-INF/MANIFEST.MF']},
        },
        ios: {
          // Firebase needs frameworks.
          useFrameworks: 'static',
          forceStaticLinking: STATIC_PODS,
          // Without it, newer versions of iOS terminate the app at launch.
          enableSceneSupport: true,
        },
      },
    ],
    ...servicePlugins,
    './scripts/withNativeProjects.ts',
  ],
};

export default config;
