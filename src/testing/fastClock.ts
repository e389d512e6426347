const {setImmediate: runLater} = jest.requireActual('node:timers');

/** A fake clock for tests that simulate hours. */
export const fastClock = {
  start() {
    jest.useFakeTimers();
    // Like a real clock, never return the same time twice.
    const now = performance.now.bind(performance);
    let ticks = 0;
    performance.now = () => now() + ++ticks / 1e6;
  },

  /** Like `jest.advanceTimersByTimeAsync`, but much faster. */
  async wait(seconds: number) {
    let isOver = false;
    setTimeout(() => {
      isOver = true;
    }, seconds * 1000);
    while (!isOver) {
      await new Promise(runLater);
      jest.advanceTimersToNextTimer();
    }
    await new Promise(runLater);
  },

  /** Ends everything that waits for a timer or a response, as if the app was closed. */
  endApp() {
    const time = Date.now();
    // This also resets the clock.
    jest.clearAllTimers();
    jest.setSystemTime(time);
  },
};
