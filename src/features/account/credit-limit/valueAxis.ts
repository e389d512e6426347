/** The vertical axis of a chart, with evenly spaced labels. */
export interface ValueAxis {
  /** The values at which the axis has a label, from the bottom up. */
  labels: number[];
  /** Returns the height of a value in the chart, from 0 (the bottom) to 1 (the top). */
  heightOf: (value: number) => number;
}

/** Creates an axis from `bottom` to `top`. If these are equal, the axis has a single label in the middle. */
function makeAxis(bottom: number, top: number, segments: number): ValueAxis {
  const extent = top - bottom;
  if (extent === 0) {
    return {labels: [bottom], heightOf: () => 0.5};
  }
  return {
    labels: Array.from({length: segments + 1}, (_, index) => bottom + (index * extent) / segments),
    heightOf: value => (value - bottom) / extent,
  };
}

/** Creates the axis of a line chart, from the smallest value to the largest, rounded up to a multiple of 5. */
export const makeGrowthAxis = (values: number[]): ValueAxis =>
  makeAxis(Math.min(...values), Math.ceil(Math.max(...values) / 5) * 5, 6);

/** Creates the axis of a bar chart, from 0 to the largest value. */
export const makePotentialAxis = (values: number[]): ValueAxis =>
  makeAxis(0, Math.max(...values), 5);
