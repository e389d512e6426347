import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withMainActivity,
} from 'expo/config-plugins';

const {getMainActivityOrThrow, getMainApplicationOrThrow} = AndroidConfig.Manifest;

type Entry = AndroidConfig.Manifest.ManifestActivity;

const LAUNCHER = 'android.intent.category.LAUNCHER';
const DEFAULT_ENTRY = '.MainActivityTavu';
const ENTRY_ACTIVITY = 'co.tavu.modules.EntryActivity';

const getLauncherFilters = ({'intent-filter': filters = []}: Entry) =>
  filters.filter(({category = []}) => category.some(({$}) => $['android:name'] === LAUNCHER));

/**
 * Makes all app icons open `EntryActivity`, which starts the app's main activity. Each icon has its own entry
 * in Android's launcher. When the user changes the icon, Android closes the activity that the old entry has
 * opened. So this must not be the main activity.
 *
 * `EntryActivity` has the theme of the launch screen, so that Android shows this screen as soon as the user taps
 * the icon. With a transparent theme, nothing would happen until the app's process has started. The drawback is
 * that the screen can also flash whenever the user returns to the running app by its icon or a notification.
 */
const withEntries: ConfigPlugin = config =>
  withAndroidManifest(config, mod => {
    const application = getMainApplicationOrThrow(mod.modResults);
    const attributes = {
      'android:name': ENTRY_ACTIVITY,
      'android:exported': 'false',
      'android:taskAffinity': '',
      'android:excludeFromRecents': 'true',
      'android:screenOrientation': 'portrait',
      'android:theme': '@style/Theme.App.SplashScreen',
    } as const;
    application.activity?.push({$: attributes});
    for (const entry of application['activity-alias'] as Entry[]) {
      entry.$['android:targetActivity'] = ENTRY_ACTIVITY;
      if (entry.$['android:name'] === DEFAULT_ENTRY) {
        entry.$['android:enabled'] = 'true';
      }
      // Links open the main activity directly, so remove the filters for links from the icon's entry.
      entry['intent-filter'] = getLauncherFilters(entry);
    }
    // Hides the main activity from the launcher, but not from the development tools that start the app.
    for (const filter of getLauncherFilters(getMainActivityOrThrow(mod.modResults))) {
      filter.data = [{$: {'android:scheme': 'tavu'}}];
    }
    return mod;
  });

/** Adds code to the main activity, after a line of Expo's template. */
const withCodeAfter =
  (line: string, code: string): ConfigPlugin =>
  config =>
    withMainActivity(config, mod => {
      if (!mod.modResults.contents.includes(line)) {
        throw new Error(`The main activity no longer contains "${line}"`);
      }
      mod.modResults.contents = mod.modResults.contents.replace(line, `$&${code}`);
      return mod;
    });

/**
 * Moves the app to the background if the app itself doesn't handle the "back" button. By default, Android
 * would close the main activity, because `EntryActivity` has opened it and not the launcher.
 */
const withBackToBackground = withCodeAfter(
  'override fun invokeDefaultOnBackPressed() {',
  `
      if (moveTaskToBack(false)) {
          return
      }`,
);

/**
 * Keeps the link that reopens the app after Android has ended it in the background. Expo drops new intents
 * until `expo-updates` has loaded the code. After that, Branch reads the link from the activity's own intent.
 */
const withNewIntents = withCodeAfter(
  'class MainActivity : ReactActivity() {',
  `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
);

/**
 * Forgets the link that has started the app when Android recreates the main activity, for example because it
 * had ended the app in the background. Otherwise, Branch would open the same link again.
 */
const withoutOldIntents = withCodeAfter(
  'override fun onCreate(savedInstanceState: Bundle?) {',
  `
    if (savedInstanceState != null) {
      setIntent(android.content.Intent())
    }`,
);

const withLauncherEntries: ConfigPlugin = config =>
  withoutOldIntents(withNewIntents(withBackToBackground(withEntries(config))));

export default withLauncherEntries;
