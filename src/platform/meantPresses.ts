/** Longer than the pause between the two taps of a double tap. */
const PAUSE_MS = 700;
/** A press is noted and carried out within this time. */
const ONE_PRESS_MS = 50;
/** What has moved by less stands where it stood. */
const SAME_PLACE_PX = 12;

/** Where something stands, and what a press on it means there. */
interface Look {
  left: number;
  top: number;
  meaning: string;
}

/** Something that can be pressed. Tells how it looks, or nothing while something else covers it. */
export type Target = () => Look | undefined;

const targets = new Set<Target>();
const covers: object[] = [];
let presses: {time: number; looks: Map<Target, Look | undefined>}[] = [];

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

/** Whether what is in this cover, or in none, can be reached. */
export const isOnTop = (cover?: object) => covers.at(-1) === cover;

const getRecent = (time: number) => presses.filter(press => time - press.time < PAUSE_MS);

/** Remembers what could be pressed when somebody did, anywhere on the screen. */
export function notePress(time: number) {
  const looks = new Map([...targets].map(target => [target, target()]));
  presses = [...getRecent(time), {time, looks}];
}

/** Its text says what a press on it means, and beside that what is in `meaning`. */
export function lookAt(element: Element, ...meaning: unknown[]): Look {
  const {left, top} = element.getBoundingClientRect();
  return {left, top, meaning: [element.textContent, ...meaning].join('\n')};
}

const isSame = (one?: Look, other?: Look) =>
  one !== undefined &&
  other !== undefined &&
  one.meaning === other.meaning &&
  Math.abs(one.left - other.left) < SAME_PLACE_PX &&
  Math.abs(one.top - other.top) < SAME_PLACE_PX;

/**
 * Whether a press was meant for what it hit. The second tap of a double tap, or an impatient one, may
 * hit what has just taken the place of something else: it counts only if its target was there at the
 * press before, in the same place and with the same meaning.
 */
export const isMeant = (target: Target, time: number): boolean =>
  getRecent(time)
    .filter(press => time - press.time > ONE_PRESS_MS)
    .every(({looks}) => isSame(looks.get(target), target()));
