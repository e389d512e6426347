import {createSandbox, listen} from '../sandbox/server';
import {appFolder} from './build';
import {run} from './run';

/** Starts the sandbox alone, for `npm run dev`, which restarts it after each change. */
run(async () => {
  await listen(await createSandbox(appFolder), Number(process.env.PORT));
});
