import {AndroidConfig, type ConfigPlugin, withAndroidManifest} from 'expo/config-plugins';

const {getMainActivityOrThrow, getMainApplicationOrThrow} = AndroidConfig.Manifest;

type Entry = AndroidConfig.Manifest.ManifestActivity;

const LAUNCHER = 'android.intent.category.LAUNCHER';
const DEFAULT_ENTRY = '.MainActivityTavu';

const launcherFiltersOf = ({'intent-filter': filters = []}: Entry) =>
  filters.filter(({category = []}) => category.some(({$}) => $['android:name'] === LAUNCHER));

/**
 * On Android an icon belongs to an entry of the launcher, and each entry is another name for the main
 * activity. The icons' own plugin would hide the activity itself as soon as another icon is chosen, and
 * Android closes an activity that gets hidden. So the default icon has an entry like the others here, and
 * the activity never changes.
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
    // With this the launcher leaves the activity out, and the tools that start the app still find it.
    for (const filter of launcherFiltersOf(getMainActivityOrThrow(mod.modResults))) {
      filter.data = [{$: {'android:scheme': 'tavu'}}];
    }
    return mod;
  });

export default withLauncherEntries;
