import {spawn} from 'node:child_process';
import {readdirSync, statSync} from 'node:fs';
import {availableParallelism} from 'node:os';
import {join} from 'node:path';
import {createSandbox, listen} from '../sandbox/server';
import {exportApp, testFolder} from './build';
import {findBrowser} from './findBrowser';
import {run} from './run';

/** Journeys mostly wait for animations and responses, so run more of them than there are cores. */
const CONCURRENCY = Math.ceil(availableParallelism() * 1.5);

/**
 * Builds the app, serves it on a free port and runs the journeys whose file names start with one of `names`.
 * Without `names`, runs all journeys.
 */
async function runJourneys(names: string[]) {
  const folder = join(__dirname, '..', 'journeys');
  const files = readdirSync(folder)
    .filter(file => file.endsWith('.journey.ts'))
    .filter(file => names.length === 0 || names.some(name => file.startsWith(name)))
    .map(file => join(folder, file))
    // Start the longest files first, so that none of them holds up the end of the run.
    .sort((one, other) => statSync(other).size - statSync(one).size);
  if (files.length === 0) {
    throw new Error(`No journey's file begins with ${names.join(' or ')}`);
  }
  exportApp(['web'], testFolder);
  const server = await createSandbox(testFolder);
  const address = await listen(server, 0);
  const browser = await findBrowser();
  const runner = spawn(
    process.execPath,
    ['--import', 'tsx', '--test', `--test-concurrency=${CONCURRENCY}`, ...files],
    {stdio: 'inherit', env: {...process.env, CHROMIUM: browser, TAVU_ADDRESS: address}},
  );
  runner.on('exit', code => {
    server.close();
    process.exit(code ?? 1);
  });
}

run(() => runJourneys(process.argv.slice(2)));
