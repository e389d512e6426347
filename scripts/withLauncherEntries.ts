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
 * On Android, an icon belongs to a launcher entry, and each entry is an alias of an activity. Android
 * closes what was opened by an entry that gets disabled, as happens when another icon is chosen. So
 * the default icon has an alias like the others, and all lead to an activity that only opens the app.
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
      // Links lead to the app's activity.
      entry['intent-filter'] = launcherFiltersOf(entry);
    }
    // Hides the activity from the launcher, but not from the tools that start the app.
    for (const filter of launcherFiltersOf(getMainActivityOrThrow(mod.modResults))) {
      filter.data = [{$: {'android:scheme': 'tavu'}}];
    }
    return mod;
  });

const BACK = 'override fun invokeDefaultOnBackPressed() {\n';

/** Android puts an app aside on its last "back" only if the launcher itself has opened it. */
const withLastBack: ConfigPlugin = config =>
  withMainActivity(config, mod => {
    if (!mod.modResults.contents.includes(BACK)) {
      throw new Error('The main activity has changed: see what its last "back" does');
    }
    mod.modResults.contents = mod.modResults.contents.replace(
      BACK,
      `${BACK}      if (moveTaskToBack(false)) {\n          return\n      }\n`,
    );
    return mod;
  });

const withLauncherEntries: ConfigPlugin = config => withLastBack(withEntries(config));

export default withLauncherEntries;
