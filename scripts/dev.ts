import {spawn} from 'node:child_process';
import {join} from 'node:path';
import {createSandbox, listen} from '../sandbox/server';
import {appFolder} from './build';
import {run} from './run';

/** Runs the sandbox and the bundler's own server, which reloads changed files. */
async function develop() {
  const address = await listen(await createSandbox(appFolder), Number(process.env.PORT ?? 8080));
  const bundler = spawn('npx', ['expo', 'start', '--web'], {
    cwd: join(__dirname, '..'),
    stdio: 'inherit',
    env: {
      EXPO_PUBLIC_SANDBOX_ADDRESS: `${address}/api/`,
      ...process.env,
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
    },
  });
  bundler.on('exit', code => process.exit(code ?? 0));
}

run(develop);
