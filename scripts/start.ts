import {createSandbox, listen} from '../sandbox/server';
import {appFolder, exportApp} from './build';
import {run} from './run';

async function start() {
  const port = Number(process.env.PORT ?? 8080);
  const sandbox = await createSandbox(appFolder);
  // Whether the port is free shows now, and not after the build.
  await listen(sandbox, port);
  sandbox.close();
  exportApp(['web'], appFolder);
  const address = await listen(sandbox, port);
  console.log(`\nTavu runs at ${address}\nDemo user: phone 55 1234 5678, code 12345, PIN 2580`);
}

run(start);
