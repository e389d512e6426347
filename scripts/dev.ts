import {spawn} from 'node:child_process';
import {createServer} from 'node:http';
import {join} from 'node:path';
import {listen} from '../sandbox/server';
import {requireFreePort, run} from './run';

const port = Number(process.env.PORT ?? 8080);

async function findFreePort(): Promise<string> {
  const server = createServer();
  const {port: freePort} = new URL(await listen(server, 0));
  server.close();
  return freePort;
}

const startProcess = (
  command: string,
  commandArguments: string[],
  settings: Record<string, string>,
) =>
  spawn(command, commandArguments, {
    cwd: join(__dirname, '..'),
    // The bundler reads the developer's key presses, so the sandbox must not.
    stdio: [command === 'expo' ? 'inherit' : 'ignore', 'inherit', 'inherit'],
    env: {...process.env, ...settings},
  });

run(async () => {
  await requireFreePort(port);
  const sandboxPort = await findFreePort();
  const sandbox = startProcess(
    'tsx',
    ['watch', '--clear-screen=false', '--include', 'sandbox/**/*', 'scripts/sandbox.ts'],
    {PORT: sandboxPort},
  );
  const bundler = startProcess('expo', ['start', '--port', String(port)], {
    EXPO_PUBLIC_SANDBOX_ADDRESS: `http://localhost:${sandboxPort}/api/`,
    // `.env` may contain another back end.
    EXPO_NO_DOTENV: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
  });
  bundler.on('exit', code => {
    sandbox.kill();
    process.exit(code ?? 0);
  });
  process.on('SIGTERM', () => bundler.kill());
  console.log(`Tavu runs at http://localhost:${port}, and reloads what is saved`);
});
