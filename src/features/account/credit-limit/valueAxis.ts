/** The upright axis of a chart, whose labels are at even distances. */
export interface ValueAxis {
  /** From the bottom up. */
  labels: number[];
  /** The height of a value in the chart, from 0 to 1. */
  heightOf: (value: number) => number;
}

/** An axis without any extent has one label, in the middle. */
function makeAxis(bottom: number, top: number, segments: number): ValueAxis {
  const extent = top - bottom;
  if (extent <= 0) {
    return {labels: [bottom], heightOf: () => 0.5};
  }
  return {
    labels: Array.from({length: segments + 1}, (_, index) => bottom + (index * extent) / segments),
    heightOf: value => (value - bottom) / extent,
  };
}

const LEAST_STEP = 5;

/** Begins at the smallest value, so that small changes can be seen too. */
export function makeGrowthAxis(values: number[]): ValueAxis {
  const smallest = Math.min(...values);
  const largest = Math.max(...values);
  const top = smallest === largest ? largest : Math.ceil(largest / LEAST_STEP) * LEAST_STEP;
  return makeAxis(smallest, top, 6);
}

/** Starts at 0, like the bars. */
export const makePotentialAxis = (values: number[]): ValueAxis =>
  makeAxis(0, Math.max(...values), 5);
