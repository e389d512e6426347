export type Pick = <Value>(values: Value[]) => Value;
/** Plays the steps of a walk, and returns what went wrong. */
type Play = (walk: string[]) => Promise<string[]>;

/** Creates a random list of steps. It is always the same for the same seed. */
export function createWalk(seed: number, createSteps: (pick: Pick) => () => string): string[] {
  let state = 7919 * (seed + 1);
  const pick: Pick = values => {
    state = (state * 48_271) % 2_147_483_647;
    return values[state % values.length] as (typeof values)[number];
  };
  return Array.from({length: pick([3, 5, 7, 9])}, createSteps(pick));
}

/** Leaves out the steps without which the walk still fails. */
async function shorten(walk: string[], play: Play): Promise<string[]> {
  for (const index of walk.keys()) {
    const shorter = walk.toSpliced(index, 1);
    if ((await play(shorter)).length > 0) {
      return shorten(shorter, play);
    }
  }
  return walk;
}

/** Plays walks until one fails. Then throws an error that contains the shortest walk to the fault. */
export async function playAll(walks: string[][], play: Play) {
  for (const walk of walks) {
    if ((await play(walk)).length > 0) {
      const shortest = await shorten(walk, play);
      throw new Error([...shortest, ...(await play(shortest))].join('\n'));
    }
  }
}
