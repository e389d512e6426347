import {execFileSync} from 'node:child_process';
import {existsSync, readFileSync} from 'node:fs';

type Activity = {$: Record<string, string>};

const SOURCES = 'modules/tavu-modules/android/src/main/java';

/** Returns the Android manifest that a build of the app would contain. */
function readManifest(): Record<'activity' | 'activity-alias', Activity[]> {
  const config = execFileSync('npx', ['expo', 'config', '--type', 'introspect', '--json'], {
    encoding: 'utf8',
    env: {...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1'},
  });
  return JSON.parse(config)._internal.modResults.android.manifest.manifest.application[0];
}

test("Android's launcher shows one icon, and all icons and notifications open the same activity", () => {
  const {activity: activities, 'activity-alias': entries} = readManifest();
  expect(entries.filter(({$}) => $['android:enabled'] === 'true')).toHaveLength(1);

  const [target = '', ...others] = new Set(entries.map(({$}) => $['android:targetActivity']));
  expect(others).toEqual([]);
  expect(activities.map(({$}) => $['android:name'])).toContain(target);
  expect(existsSync(`${SOURCES}/${target.replaceAll('.', '/')}.kt`)).toBe(true);
  expect(readFileSync(`${__dirname}/localNotifications.native.ts`, 'utf8')).toContain(target);
});
