import {AndroidConfig, type ConfigPlugin, withAndroidManifest} from 'expo/config-plugins';

const {getMainActivityOrThrow, getMainApplicationOrThrow} = AndroidConfig.Manifest;

type Entry = AndroidConfig.Manifest.ManifestActivity;

const LAUNCHER = 'android.intent.category.LAUNCHER';
const DEFAULT_ENTRY = '.MainActivityTavu';

const launcherFiltersOf = ({'intent-filter': filters = []}: Entry) =>
  filters.filter(({category = []}) => category.some(({$}) => $['android:name'] === LAUNCHER));

/**
 * On Android, an icon belongs to a launcher entry, and each entry is an alias of the main activity.
 * The icon plugin would disable the activity itself when another icon is chosen, and Android closes
 * an activity that gets disabled. So here the default icon has an alias like the others, and the
 * activity never changes.
 */
const withLauncherEntries: ConfigPlugin = config =>
  withAndroidManifest(config, mod => {
    const application = getMainApplicationOrThrow(mod.modResults);
    for (const entry of application['activity-alias'] as Entry[]) {
      if (entry.$['android:name'] === DEFAULT_ENTRY) {
        entry.$['android:enabled'] = 'true';
      }
      // Links lead to the activity.
      entry['intent-filter'] = launcherFiltersOf(entry);
    }
    // Hides the activity from the launcher, but not from the tools that start the app.
    for (const filter of launcherFiltersOf(getMainActivityOrThrow(mod.modResults))) {
      filter.data = [{$: {'android:scheme': 'tavu'}}];
    }
    return mod;
  });

export default withLauncherEntries;
