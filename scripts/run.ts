import {once} from 'node:events';
import {connect} from 'node:net';

/** Ends the process with an error if another one already listens on this port of `localhost`. */
export async function requireFreePort(port: number) {
  const socket = connect(port, 'localhost');
  const isTaken = await once(socket, 'connect').then(
    () => true,
    () => false,
  );
  socket.destroy();
  if (isTaken) {
    console.error(`Port ${port} is taken. Set PORT to a free one.`);
    process.exit(1);
  }
}

/** Runs a command. If it fails, logs the error and ends the process. */
export function run(command: () => Promise<void>) {
  command().catch(error => {
    const isPortTaken = error.code === 'EADDRINUSE';
    console.error(isPortTaken ? `${error.message}. Set PORT to a free one.` : error);
    process.exit(1);
  });
}
