import {createSandbox, listen} from '../sandbox/server';
import {appFolder} from './build';
import {run} from './run';

/** The sandbox alone, for `npm run dev`, which starts it anew after each change. */
run(async () => {
  await listen(await createSandbox(appFolder), Number(process.env.PORT));
});
