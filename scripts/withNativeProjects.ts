import {copyFileSync, mkdirSync, readdirSync} from 'node:fs';
import {join, relative} from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  IOSConfig,
  withAndroidManifest,
  withAndroidStyles,
  withDangerousMod,
  withPodfile,
  withProjectBuildGradle,
  withXcodeProject,
} from 'expo/config-plugins';

/** Replaces the closed repository JCenter in Sift's package, because Gradle no longer supports it. */
const REPLACE_JCENTER = `
def siftBuildFile = file('../node_modules/sift-react-native/android/build.gradle')
siftBuildFile.text = siftBuildFile.text.replace('jcenter()', 'mavenCentral()')
`;

/**
 * Denies web pages the camera and the microphone. By default, `react-native-webview` lets every page use them
 * if the app has the permission.
 */
const DENY_CAMERA_TO_PAGES = `
def webViewClient = file('../node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java')
webViewClient.text = webViewClient.text.replace(
  'onPermissionRequest(final PermissionRequest request) {',
  'onPermissionRequest(PermissionRequest request) { request.deny(); } void grantPermissions(final PermissionRequest request) {')
assert webViewClient.text.contains('{ request.deny(); }')
`;

/**
 * Closes the app after an uncaught error. By default, `expo-updates` ignores the error, and the user sees an
 * empty screen, even after reopening the app.
 */
const CLOSE_APP_AFTER_ERRORS = `
def updatesFolder = '../node_modules/expo-updates/android/src/main/java/expo/modules/updates'
def disabledUpdates = file(updatesFolder + '/DisabledUpdatesController.kt')
disabledUpdates.text = disabledUpdates.text.replace(
  'onReactInstanceException(exception: java.lang.Exception) {}',
  'onReactInstanceException(exception: java.lang.Exception) { throw exception }')
assert disabledUpdates.text.contains('{ throw exception }')
def errorRecovery = file(updatesFolder + '/errorrecovery/ErrorRecovery.kt')
errorRecovery.text = errorRecovery.text.replace(
  'if (shouldHandleReactInstanceException) {',
  'if (!shouldHandleReactInstanceException) throw exception else {')
assert errorRecovery.text.contains('throw exception else {')
`;

/**
 * Replaces one of the two builds of Bouncy Castle that our packages need, because duplicate classes fail the
 * build. Also pins Facebook's SDK, because its latest version may need a newer Kotlin than ours, and updates
 * CameraX, because version 1.6.0 can crash on Android 16 when a video starts.
 */
const CHOOSE_LIBRARY_VERSIONS = `
ext.facebookSdkVersion = '18.0.1'
allprojects {
  configurations.all {
    resolutionStrategy.eachDependency { dependency ->
      def asked = dependency.requested
      if (asked.group == 'org.bouncycastle' && asked.name.endsWith('-jdk15to18')) {
        dependency.useTarget(asked.group + ':' + asked.name.replace('jdk15to18', 'jdk18on') + ':1.84')
      } else if (asked.group == 'androidx.camera' && asked.version == '1.6.0') {
        dependency.useVersion('1.6.2')
      }
    }
  }
}
`;

/**
 * Installs Firebase with CocoaPods, like all other native packages. Has to precede all targets in the
 * Podfile.
 */
const FIREBASE_AS_PODS = '$RNFirebaseDisableSPM = true\n';

const withSounds: ConfigPlugin = config =>
  withDangerousMod(config, [
    'android',
    mod => {
      const {projectRoot, platformProjectRoot} = mod.modRequest;
      const from = join(projectRoot, 'assets', 'sounds');
      const to = join(platformProjectRoot, 'app', 'src', 'main', 'res', 'raw');
      mkdirSync(to, {recursive: true});
      for (const sound of readdirSync(from)) {
        copyFileSync(join(from, sound), join(to, sound));
      }
      return mod;
    },
  ]);

const withManifest: ConfigPlugin = config =>
  withAndroidManifest(config, mod => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    // If a package's manifest had another value for this attribute, the build would fail.
    application.$['tools:replace'] = 'android:allowBackup';
    // The icon of the push messages that Android shows while the app is in the background.
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'com.google.firebase.messaging.default_notification_icon',
      '@drawable/ic_notification',
      'resource',
    );
    return mod;
  });

const ANDROID_THEME = [
  // A dark clock, because most screens are white. The app changes the colour on other screens, but Android 12 and
  // later restore this one when they hide the launch screen.
  {name: 'android:windowLightStatusBar', value: 'true'},
  // The colour of the buttons in Android's own dialogs.
  {name: 'colorAccent', value: '@color/colorPrimary'},
  // In dark mode, Xiaomi's phones would otherwise invert the app's colours.
  {name: 'android:forceDarkAllowed', value: 'false', targetApi: '29'},
  // Otherwise, Android 15 can wrap a text that React Native has measured as one line, and hide its last word.
  {name: 'android:useBoundsForWidth', value: 'false', targetApi: '35'},
];

const withTheme: ConfigPlugin = config =>
  withAndroidStyles(config, mod => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    for (const item of ANDROID_THEME) {
      mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, {
        add: true,
        parent,
        ...item,
      });
    }
    return mod;
  });

/**
 * Gives Gradle more memory than Expo's template. A release build also checks the code of all packages, and would
 * fail with "OutOfMemoryError: Metaspace" at the template's limit of 512 MB.
 */
const withGradleMemory = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin(
  [
    {
      propName: 'org.gradle.jvmargs',
      propValueGetter: () => '-Xmx4096m -XX:MaxMetaspaceSize=2048m',
    },
  ],
  'withGradleMemory',
);

const IOS_RESOURCES = [
  // The Spanish texts with which VoiceOver describes buttons and fields. React Native reads them from the app,
  // but doesn't contain them.
  'RCTI18nStrings.bundle',
  // Makes Branch wait until the app subscribes to links. Otherwise, the link that starts the app can be lost.
  'branch.json',
];

const withIosResources: ConfigPlugin = config =>
  withXcodeProject(config, mod => {
    const {projectRoot, platformProjectRoot} = mod.modRequest;
    IOSConfig.XcodeUtils.ensureGroupRecursively(mod.modResults, 'Resources');
    for (const name of IOS_RESOURCES) {
      mod.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup({
        filepath: relative(platformProjectRoot, join(projectRoot, 'assets', name)),
        groupName: 'Resources',
        project: mod.modResults,
        isBuildFile: true,
      });
    }
    return mod;
  });

/** Makes the changes to the native projects that no package makes by itself. */
const withNativeProjects: ConfigPlugin = config => {
  const withGradle = withProjectBuildGradle(config, mod => {
    mod.modResults.contents +=
      REPLACE_JCENTER + DENY_CAMERA_TO_PAGES + CLOSE_APP_AFTER_ERRORS + CHOOSE_LIBRARY_VERSIONS;
    return mod;
  });
  const withPods = withPodfile(withGradle, mod => {
    mod.modResults.contents = FIREBASE_AS_PODS + mod.modResults.contents;
    return mod;
  });
  return withGradleMemory(withTheme(withManifest(withSounds(withIosResources(withPods)))));
};

export default withNativeProjects;
