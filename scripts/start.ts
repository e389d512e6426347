import {createSandbox, listen} from '../sandbox/server';
import {appFolder, exportApp} from './build';
import {requireFreePort, run} from './run';

async function start() {
  const port = Number(process.env.PORT ?? 8080);
  await requireFreePort(port);
  exportApp(['web'], appFolder);
  const address = await listen(await createSandbox(appFolder), port);
  console.log(`\nTavu runs at ${address}\nDemo user: phone 55 1234 5678, code 12345, PIN 2580`);
}

run(start);
