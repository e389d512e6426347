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

/** The fraud-signal package names a closed repository, which Gradle no longer supports. */
const MEND_SIFT = `
def siftBuildFile = file('../node_modules/sift-react-native/android/build.gradle')
siftBuildFile.text = siftBuildFile.text.replace('jcenter()', 'mavenCentral()')
`;

/** The package of the web view lets any page use the camera and the microphone, once the app may. */
const DENY_CAMERA_TO_PAGES = `
def webViewClient = file('../node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java')
webViewClient.text = webViewClient.text.replace(
  'onPermissionRequest(final PermissionRequest request) {',
  'onPermissionRequest(PermissionRequest request) { request.deny(); } void grantPermissions(final PermissionRequest request) {')
assert webViewClient.text.contains('{ request.deny(); }')
`;

/**
 * Some packages bring the same classes for encryption under another name, with which Gradle stops.
 * Facebook's asks for the newest of its SDK, and one day that needs a newer Kotlin than ours.
 */
const CHOOSE_LIBRARIES = `
ext.facebookSdkVersion = '18.0.1'
allprojects {
  configurations.all {
    resolutionStrategy.eachDependency { dependency ->
      def asked = dependency.requested
      if (asked.group == 'org.bouncycastle' && asked.name.endsWith('-jdk15to18')) {
        dependency.useTarget(asked.group + ':' + asked.name.replace('jdk15to18', 'jdk18on') + ':1.84')
      }
    }
  }
}
`;

/** Installs Firebase as pods, like everything else. Must come before any target. */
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

/** The icon for push messages that Android shows while the app is in the background. */
const withPushIcon: ConfigPlugin = config =>
  withAndroidManifest(config, mod => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults),
      'com.google.firebase.messaging.default_notification_icon',
      '@drawable/ic_notification',
      'resource',
    );
    return mod;
  });

/** Buttons of Android's own dialogs have the app's colour. */
const withAccent: ConfigPlugin = config =>
  withAndroidStyles(config, mod => {
    mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'colorAccent',
      value: '@color/colorPrimary',
    });
    return mod;
  });

/** React Native brings no Spanish texts for an iPhone's screen reader, but looks for them here. */
const withSpokenStates: ConfigPlugin = config =>
  withXcodeProject(config, mod => {
    const {projectRoot, platformProjectRoot} = mod.modRequest;
    IOSConfig.XcodeUtils.ensureGroupRecursively(mod.modResults, 'Resources');
    mod.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: relative(platformProjectRoot, join(projectRoot, 'assets/RCTI18nStrings.bundle')),
      groupName: 'Resources',
      project: mod.modResults,
      isBuildFile: true,
    });
    return mod;
  });

/** What the native projects need beyond what the packages' own plugins write into them. */
const withNativeProjects: ConfigPlugin = config => {
  const withGradle = withProjectBuildGradle(config, mod => {
    mod.modResults.contents += MEND_SIFT + DENY_CAMERA_TO_PAGES + CHOOSE_LIBRARIES;
    return mod;
  });
  const withPods = withPodfile(withGradle, mod => {
    mod.modResults.contents = FIREBASE_AS_PODS + mod.modResults.contents;
    return mod;
  });
  return withAccent(withPushIcon(withSounds(withSpokenStates(withPods))));
};

export default withNativeProjects;
