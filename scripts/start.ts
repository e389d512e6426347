import {createSandbox, listen} from '../sandbox/server';
import {appFolder, exportApp} from './build';
import {run} from './run';

async function start() {
  exportApp(['web'], appFolder);
  const address = await listen(await createSandbox(appFolder), Number(process.env.PORT ?? 8080));
  console.log(`\nTavu runs at ${address}\nDemo user: phone 55 1234 5678, code 12345, PIN 2580`);
}

run(start);
