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

/** Sift's package uses the repository JCenter, which is closed and which Gradle no longer supports. */
const REPLACE_JCENTER = `
def siftBuildFile = file('../node_modules/sift-react-native/android/build.gradle')
siftBuildFile.text = siftBuildFile.text.replace('jcenter()', 'mavenCentral()')
`;

/** `react-native-webview` lets any page use the camera and the microphone if the app may. Deny that. */
const DENY_CAMERA_TO_PAGES = `
def webViewClient = file('../node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java')
webViewClient.text = webViewClient.text.replace(
  'onPermissionRequest(final PermissionRequest request) {',
  'onPermissionRequest(PermissionRequest request) { request.deny(); } void grantPermissions(final PermissionRequest request) {')
assert webViewClient.text.contains('{ request.deny(); }')
`;

/**
 * Packages depend on two builds of Bouncy Castle, and duplicate classes fail the build: use one of them. Also
 * pins Facebook's SDK, because its latest version may need a newer Kotlin than ours.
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

/** Gives the buttons of Android's own dialogs the app's colour. */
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

/** Adds the Spanish texts for VoiceOver that React Native looks for, but doesn't contain. */
const withVoiceOverTexts: ConfigPlugin = config =>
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

/** Changes to the native projects that the packages' own plugins don't make. */
const withNativeProjects: ConfigPlugin = config => {
  const withGradle = withProjectBuildGradle(config, mod => {
    mod.modResults.contents += REPLACE_JCENTER + DENY_CAMERA_TO_PAGES + CHOOSE_LIBRARIES;
    return mod;
  });
  const withPods = withPodfile(withGradle, mod => {
    mod.modResults.contents = FIREBASE_AS_PODS + mod.modResults.contents;
    return mod;
  });
  return withAccent(withPushIcon(withSounds(withVoiceOverTexts(withPods))));
};

export default withNativeProjects;
