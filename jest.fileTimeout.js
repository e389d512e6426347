const {Worker} = require('node:worker_threads');

// `testTimeout` can't interrupt a busy loop, so a separate thread ends a test file that takes too long.
const timer = new Worker(
  `setTimeout(() => {
    require('node:fs').writeSync(2, 'A test file has taken five minutes. Is there an endless loop?\\n');
    process.kill(process.pid, 'SIGKILL');
  }, 300_000)`,
  {eval: true},
);
timer.unref();
afterAll(() => {
  timer.terminate();
});
