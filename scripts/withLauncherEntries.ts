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
const ENTRY_ACTIVITY = 'co.tavu.changeicon.EntryActivity';

const launcherFiltersOf = ({'intent-filter': filters = []}: Entry) =>
  filters.filter(({category = []}) => category.some(({$}) => $['android:name'] === LAUNCHER));

/**
 * Each app icon has a launcher entry, which is an alias of an activity. When the user chooses another icon,
 * the old entry is disabled, and Android closes the activity that was opened through it. So that the app
 * stays open, all entries open `EntryActivity`, which starts the app's main activity.
 */
const withEntries: ConfigPlugin = config =>
  withAndroidManifest(config, mod => {
    const application = getMainApplicationOrThrow(mod.modResults);
    const attributes = {
      'android:name': ENTRY_ACTIVITY,
      'android:exported': 'false',
      'android:taskAffinity': '',
      'android:excludeFromRecents': 'true',
      'android:theme': '@android:style/Theme.NoDisplay',
    } as const;
    application.activity?.push({$: attributes});
    for (const entry of application['activity-alias'] as Entry[]) {
      entry.$['android:targetActivity'] = ENTRY_ACTIVITY;
      if (entry.$['android:name'] === DEFAULT_ENTRY) {
        entry.$['android:enabled'] = 'true';
      }
      // Removes the filters for links, because links open the main activity directly.
      entry['intent-filter'] = launcherFiltersOf(entry);
    }
    // Hides the main activity from the launcher, but not from the development tools that start the app.
    for (const filter of launcherFiltersOf(getMainActivityOrThrow(mod.modResults))) {
      filter.data = [{$: {'android:scheme': 'tavu'}}];
    }
    return mod;
  });

const BACK_HANDLER = 'override fun invokeDefaultOnBackPressed() {\n';

/**
 * Makes the last "back" move the app to the background. By default, Android only does that with an activity
 * that the launcher has opened. Ours is opened by `EntryActivity`, and would be closed.
 */
const withLastBack: ConfigPlugin = config =>
  withMainActivity(config, mod => {
    if (!mod.modResults.contents.includes(BACK_HANDLER)) {
      throw new Error('The main activity has changed: see what its last "back" does');
    }
    mod.modResults.contents = mod.modResults.contents.replace(
      BACK_HANDLER,
      `${BACK_HANDLER}      if (moveTaskToBack(false)) {\n          return\n      }\n`,
    );
    return mod;
  });

const withLauncherEntries: ConfigPlugin = config => withLastBack(withEntries(config));

export default withLauncherEntries;
