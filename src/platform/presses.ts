/** Longer than the pause between two quick taps, and too short to read what has just appeared. */
export const PAUSE_MS = 700;
/** Even four quick taps take less time, so a user who keeps tapping for longer does it on purpose. */
const INSISTENCE_MS = 950;
/** Two presses that are closer than this are on the same place. */
const FINGER_PX = 48;

/** The latest press. Without coordinates if it was made with a key, or if the touch reported none. */
let latest = {x: Number.NaN, y: Number.NaN, time: -Infinity};

/** When the latest press was made, or the first of several quick presses on the same place. */
export let pressedAt = 0;

/** Must be called at the start of every press, even if nothing reacts to it. */
export function recordPress(x = Number.NaN, y = Number.NaN) {
  const time = performance.now();
  const isRepeated =
    time - latest.time < PAUSE_MS && Math.hypot(x - latest.x, y - latest.y) < FINGER_PX;
  latest = {x, y, time};
  if (!isRepeated) {
    pressedAt = time;
  }
}

/**
 * Whether the user may have pressed a button by accident: before `readableAt`, when its label could first be
 * read, or quickly after another press in the same place. A press without coordinates, such as a key's, never
 * counts as an accident.
 */
export function isHastyPress(readableAt = 0): boolean {
  const now = performance.now();
  if (Number.isNaN(latest.x) || now - latest.time >= INSISTENCE_MS) {
    return false;
  }
  const isRepeated = latest.time !== pressedAt;
  const isInsistent = now - pressedAt >= INSISTENCE_MS && now - readableAt >= PAUSE_MS;
  return now < readableAt || (isRepeated && !isInsistent);
}
