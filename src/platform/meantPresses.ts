/** Longer than the pause between the two taps of a double tap. */
export const PAUSE_MS = 700;
/** A press is noted and carried out within this time. */
const ONE_PRESS_MS = 50;

/** Where something stands, and what a press on it means there. */
interface Look {
  left: number;
  top: number;
  right: number;
  bottom: number;
  meaning: string;
  /** It lies under a sheet or a dialog, which lets it show through. */
  isCovered: boolean;
}

export interface Press {
  /** In milliseconds, on a clock that nobody sets. */
  time: number;
  /** Where it was, unless it was a key. */
  x?: number;
  y?: number;
}

/** Something that can be pressed. Tells how it looks, or nothing while another screen is in front. */
export type Target = () => Look | undefined;

const targets = new Set<Target>();
const covers: object[] = [];
let presses: (Press & {looks: Map<Target, Look | undefined>})[] = [];

/** Lets presses on it count if they were meant for it. Returns how to end that. */
export function addTarget(target: Target): () => void {
  targets.add(target);
  return () => {
    targets.delete(target);
  };
}

/** Something lies over all that can be pressed, except for what is in it. Returns how to end that. */
export function addCover(cover: object): () => void {
  covers.push(cover);
  return () => {
    covers.splice(covers.indexOf(cover), 1);
  };
}

const getRecent = (time: number) => presses.filter(press => time - press.time < PAUSE_MS);

/** When somebody last pressed anything, on the clock of `performance.now()`. */
export let pressedAt = 0;

/** Remembers what could be pressed when somebody did, anywhere on the screen. */
export function notePress(press: Press) {
  // A phone tells twice of a press on a button.
  if (press.time === presses.at(-1)?.time) {
    return;
  }
  pressedAt = performance.now();
  const looks = new Map([...targets].map(target => [target, target()]));
  presses = [...getRecent(press.time), {...press, looks}];
}

/** Its text says what a press on it means, and beside that what is in `meaning`. */
export function lookAt(element: Element, cover: object | undefined, ...meaning: unknown[]): Look {
  const {left, top, right, bottom} = element.getBoundingClientRect();
  const isCovered = covers.at(-1) !== cover;
  return {
    left,
    top,
    right,
    bottom,
    isCovered,
    meaning: [element.textContent, ...meaning].join('\n'),
  };
}

const isOver = ({x = -1, y = -1}: Press, {left, top, right, bottom}: Look) =>
  x >= left && x <= right && y >= top && y <= bottom;

/**
 * Whether a press was meant for what it hit. The second tap of a double tap, or an impatient one, may
 * hit what has just taken the place of something else: it counts only if its target was there at the
 * press before, in the same place and with the same meaning.
 */
export const isMeant = (target: Target, press: Press): boolean =>
  getRecent(press.time)
    .filter(earlier => press.time - earlier.time > ONE_PRESS_MS)
    .every(earlier => {
      const then = earlier.looks.get(target);
      return (
        then?.meaning === target()?.meaning &&
        then !== undefined &&
        (press.x === undefined || isOver(press, then)) &&
        !(then.isCovered && isOver(earlier, then))
      );
    });
