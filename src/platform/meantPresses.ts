/** Longer than the pause between two taps of a hurry, and too short to see what comes up and read it. */
export const PAUSE_MS = 700;
/** The screen and the button both tell of a press, within this time. */
const ONE_PRESS_MS = 50;
/** Presses that are closer than this are on one place. */
const FINGER_PX = 48;

/** Where and when somebody has touched or clicked. */
export interface Press {
  /** In milliseconds, on a clock that nobody sets. */
  time: number;
  /** The same on the clock of `performance.now()`, as well as that can be told. */
  madeAt?: number;
  x: number;
  y: number;
}

let latest: Press = {time: -Infinity, x: -Infinity, y: -Infinity};

/** What presses on its place mean, unless they have hit nothing yet. */
let meant: unknown;

/** For how many milliseconds anything else must have been there, so that the latest press means it. */
let leastAge = -Infinity;

/** Since when the screen in front has been there. What it shows may be older, but nobody saw it. */
let screenSince = 0;

/** Is told whenever another screen comes to the front, also one that lay under the last one. */
export function noteScreen() {
  screenSince = performance.now();
}

/** When the latest press was that didn't just repeat another, on the clock of `performance.now()`. */
export let pressedAt = 0;

/** Is told of every press, also of one on what can't be pressed. */
export function notePress(press: Press) {
  const pause = press.time - latest.time;
  if (pause < ONE_PRESS_MS) {
    return;
  }
  const isElsewhere = Math.hypot(press.x - latest.x, press.y - latest.y) >= FINGER_PX;
  latest = press;
  if (isElsewhere) {
    meant = undefined;
    // What it hits may have been drawn anew as the finger came down.
    leastAge = -Infinity;
  } else {
    leastAge = pause < PAUSE_MS ? Infinity : PAUSE_MS;
  }
  if (leastAge < Infinity) {
    pressedAt = performance.now();
  }
}

/**
 * Whether a press was meant for what it hits, which has been there since a time of `performance.now()`.
 * The second tap of a double tap, or an impatient one, may hit what has just taken the place of something
 * else, and sign it. So quick presses on one place all mean what the first of them has hit, and so does a
 * later one if what it hits has only just come up. A press elsewhere always counts, and so does a key's or
 * a screen reader's, which has no place.
 */
export function isMeant(hit: unknown, since: number, press: Press | undefined): boolean {
  if (!press) {
    pressedAt = performance.now();
    return true;
  }
  notePress(press);
  const {madeAt = performance.now()} = press;
  if (madeAt - Math.max(since, screenSince) >= leastAge) {
    meant = hit;
  }
  return meant === hit;
}
