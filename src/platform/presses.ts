/** Presses within this time may be a double tap. The user also needs this time to read a new label. */
export const DOUBLE_TAP_MS = 700;
/**
 * If the user keeps tapping for this long, the last press is on purpose. Even four quick taps take less time.
 */
const DELIBERATE_TAPPING_MS = 950;
/** The maximum distance between two presses on the same place, in pixels. */
const SAME_PLACE_PX = 48;

/** The latest press. Its coordinates are `NaN` if the user has pressed a key, or if the touch has none. */
let latest = {x: Number.NaN, y: Number.NaN, time: -Infinity};

/** The time of the latest press. After several quick presses on the same place, the time of the first one. */
export let pressedAt = 0;

/** Records a press. Must be called at the start of every press, even if nothing reacts to it. */
export function recordPress(x = Number.NaN, y = Number.NaN) {
  const time = performance.now();
  const isRepeated =
    time - latest.time < DOUBLE_TAP_MS && Math.hypot(x - latest.x, y - latest.y) < SAME_PLACE_PX;
  latest = {x, y, time};
  if (!isRepeated) {
    pressedAt = time;
  }
}

/**
 * Returns whether the user may have pressed a button by accident. This is the case before `readableAt`, when
 * its label could first be read, and for quick presses on the same place. Key presses never count as
 * accidents.
 */
export function isHastyPress(readableAt = 0): boolean {
  const now = performance.now();
  if (Number.isNaN(latest.x) || now - latest.time >= DELIBERATE_TAPPING_MS) {
    return false;
  }
  const isRepeated = latest.time !== pressedAt;
  const isDeliberate =
    now - pressedAt >= DELIBERATE_TAPPING_MS && now - readableAt >= DOUBLE_TAP_MS;
  return now < readableAt || (isRepeated && !isDeliberate);
}
