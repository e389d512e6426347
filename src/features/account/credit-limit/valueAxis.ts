/** The vertical axis of a chart, with evenly spaced labels. */
export interface ValueAxis {
  /** The values at which the axis has a label, from the bottom up. */
  labels: number[];
  /** Returns the height of a value in the chart, from 0 (the bottom) to 1 (the top). */
  heightOf: (value: number) => number;
}

/** Rounds up to a number such as 1, 2, 5, 10, 20 or 50. */
function roundUp(step: number): number {
  const power = 10 ** Math.floor(Math.log10(step));
  return power * ([1, 2, 5].find(digit => digit * power >= step) ?? 10);
}

/**
 * Creates an axis whose labels are round amounts and cover the range from `smallest` to `largest`. If these
 * are equal, the axis has a single label in the middle.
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

/**
 * Creates the axis of a line chart. The axis starts near the smallest value, so that small changes are
 * visible.
 */
export const makeGrowthAxis = (values: number[]): ValueAxis =>
  makeAxis(Math.min(...values), Math.max(...values), 6);

/** Creates the axis of a bar chart, which starts at 0. */
export const makePotentialAxis = (values: number[]): ValueAxis =>
  makeAxis(0, Math.max(...values), 5);
