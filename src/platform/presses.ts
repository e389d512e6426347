/** Presses within this time may be a double tap. The user also needs this time to read a new label. */
export const DOUBLE_TAP_MS = 700;
/**
 * If the user keeps tapping for this long, the last press is on purpose. Even four quick taps take less time.
 */
const DELIBERATE_TAPPING_MS = 950;
/** The maximum distance between two presses on the same place, in pixels. */
const SAME_PLACE_PX = 48;

/** The longest pause between the taps of a double tap. Slightly longer than Android's own limit of 300 ms. */
const DOUBLE_TAP_PAUSE_MS = 350;

/** The latest press. Its coordinates are `NaN` if the user has pressed a key, or if the touch has none. */
let latest = {x: Number.NaN, y: Number.NaN, time: -Infinity, timestamp: -Infinity};

/** The time of the first tap of a double tap. `Infinity` if the latest press isn't the second one. */
let firstTapAt = Infinity;

/** When the current screen or sheet appeared. */
let screenOpenedAt = -Infinity;

/** The time of the latest press. After several quick presses on the same place, the time of the first one. */
export let pressedAt = 0;

/**
 * Records a press. Must be called at the start of every press, even if nothing reacts to it. `timestamp` is
 * the time of the touch itself, because a slow phone may handle the touch late, such as after rendering a new
 * screen.
 */
export function recordPress(x = Number.NaN, y = Number.NaN, timestamp = performance.now()) {
  const time = performance.now();
  const isSamePlace = Math.hypot(x - latest.x, y - latest.y) < SAME_PLACE_PX;
  const isRepeated = isSamePlace && time - latest.time < DOUBLE_TAP_MS;
  const isDoubleTap = isSamePlace && timestamp - latest.timestamp < DOUBLE_TAP_PAUSE_MS;
  firstTapAt = isDoubleTap ? latest.time : Infinity;
  latest = {x, y, time, timestamp};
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

/** Records that another screen or sheet appears, even if it was open before and only covered. */
export function recordNewScreen() {
  screenOpenedAt = performance.now();
}

/**
 * Returns whether the user is pressing a button with the second tap of a double tap. The time limit is there
 * because the presses of screen readers aren't recorded.
 */
export const isSecondTap = (): boolean =>
  firstTapAt < Infinity && performance.now() - latest.time < DELIBERATE_TAPPING_MS;

/**
 * Returns whether to ignore a press, because it is the second tap of a double tap, and the first one was on
 * another screen.
 */
export const isStrayTap = (): boolean => isSecondTap() && firstTapAt < screenOpenedAt;
