import {spawn} from 'node:child_process';
import {readdirSync} from 'node:fs';
import {join} from 'node:path';
import {createSandbox, listen} from '../sandbox/server';
import {appFolder, exportApp} from './build';
import {findBrowser} from './findBrowser';
import {run} from './run';

/** Builds the app, serves it on a free port and runs the journeys, or those whose file is named. */
async function runJourneys(names: string[]) {
  exportApp(['web'], appFolder);
  const server = await createSandbox(appFolder);
  const address = await listen(server, 0);
  const folder = join(__dirname, '..', 'journeys');
  const files = readdirSync(folder)
    .filter(file => file.endsWith('.journey.ts'))
    .filter(file => names.length === 0 || names.some(name => file.startsWith(name)));
  const browser = await findBrowser();
  const runner = spawn(
    process.execPath,
    ['--import', 'tsx', '--test', ...files.map(file => join(folder, file))],
    {stdio: 'inherit', env: {...process.env, CHROMIUM: browser, TAVU_ADDRESS: address}},
  );
  runner.on('exit', code => {
    server.close();
    process.exit(code ?? 1);
  });
}

run(() => runJourneys(process.argv.slice(2)));
