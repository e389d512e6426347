const DEGREES_PER_UNIT = 3.6;

/**
 * Returns how many degrees of a half-ring gauge are coloured, from its left end. The gauge is full if `percent`
 * is 1, and empty if it is -49.
 */
export const getColouredArc = (percent: number): number =>
  DEGREES_PER_UNIT * (Math.min(Math.max(percent, -49), 1) + 49);
