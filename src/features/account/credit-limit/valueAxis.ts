/** The upright axis of a chart, whose labels are at even distances. */
export interface ValueAxis {
  /** From the bottom up. */
  labels: number[];
  /** The height of a value in the chart, from 0 to 1. */
  heightOf: (value: number) => number;
}

/** The next 1, 2 or 5 with zeros after it. */
function roundUp(step: number): number {
  const power = 10 ** Math.floor(Math.log10(step));
  return power * ([1, 2, 5].find(digit => digit * power >= step) ?? 10);
}

/**
 * Its labels are round amounts, from one that isn't above `smallest` to one that isn't below
 * `largest`. An axis without any extent has one label, in the middle.
 */
function makeAxis(smallest: number, largest: number, segments: number): ValueAxis {
  if (largest <= smallest) {
    return {labels: [smallest], heightOf: () => 0.5};
  }
  const step = roundUp(Math.max((largest - smallest) / segments, 1));
  const bottom = Math.floor(smallest / step) * step;
  const extent = Math.ceil(largest / step) * step - bottom;
  return {
    labels: Array.from({length: extent / step + 1}, (_, index) => bottom + index * step),
    heightOf: value => (value - bottom) / extent,
  };
}

/** Begins near the smallest value, so that small changes can be seen too. */
export const makeGrowthAxis = (values: number[]): ValueAxis =>
  makeAxis(Math.min(...values), Math.max(...values), 6);

/** Starts at 0, like the bars. */
export const makePotentialAxis = (values: number[]): ValueAxis =>
  makeAxis(0, Math.max(...values), 5);
