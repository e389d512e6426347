/** Runs a command. When it fails, it says why and ends. */
export function run(command: () => Promise<void>) {
  command().catch(error => {
    const isPortTaken = error.code === 'EADDRINUSE';
    console.error(isPortTaken ? `${error.message}. Set PORT to a free one.` : error);
    process.exit(1);
  });
}
