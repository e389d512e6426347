import {spawnSync} from 'node:child_process';
import {join} from 'node:path';

const root = join(__dirname, '..');
export const appFolder = join(root, 'dist', 'web');

/** Exports the app for the given platforms into `dist`. */
export function exportApp(platforms: string[], folder: string) {
  const {status} = spawnSync(
    'npx',
    ['expo', 'export', '--output-dir', folder, ...platforms.flatMap(name => ['--platform', name])],
    {
      cwd: root,
      stdio: 'inherit',
      env: {...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', CI: '1'},
    },
  );
  if (status !== 0) {
    process.exit(status ?? 1);
  }
}
