import {spawnSync} from 'node:child_process';
import {readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

const root = join(__dirname, '..');
export const appFolder = join(root, 'dist', 'web');
/** Tests build into another folder, so that they don't replace the app that `npm start` serves. */
export const testFolder = join(root, 'dist', 'test');

function runExpo(...commandArguments: string[]) {
  const {status} = spawnSync('npx', ['expo', ...commandArguments], {
    cwd: root,
    stdio: 'inherit',
    env: {
      ...process.env,
      // Browsers use the sandbox, also for tests, so ignore the back end in `.env`.
      ...(commandArguments.includes('web') && {EXPO_NO_DOTENV: '1'}),
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      CI: '1',
    },
  });
  if (status !== 0) {
    process.exit(status ?? 1);
  }
}

/** Exports the app for the given platforms into the folder. */
export function exportApp(platforms: string[], folder: string) {
  const chosen = platforms.flatMap(name => ['--platform', name]);
  runExpo('export', '--output-dir', folder, ...chosen);
  if (platforms.includes('web')) {
    markForEagerCompilation(join(folder, '_expo', 'static', 'js', 'web'));
  }
}

/**
 * Makes browsers compile the script of the signed-in screens while the user still signs in. By default, they
 * compile each function at its first call, which would delay the home screen.
 */
function markForEagerCompilation(scripts: string) {
  for (const name of readdirSync(scripts).filter(file => file.startsWith('signedInSide-'))) {
    const script = join(scripts, name);
    writeFileSync(script, `//# allFunctionsCalledOnLoad\n${readFileSync(script, 'utf8')}`);
  }
}

/** Bundles the app that starts with the given entry file, for a browser. */
export function bundleForBrowser(entry: string, output: string) {
  const files = ['--entry-file', entry, '--bundle-output', output];
  runExpo('export:embed', '--platform', 'web', '--dev', 'false', ...files);
}
