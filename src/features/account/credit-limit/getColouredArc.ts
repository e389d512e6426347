const DEGREES_PER_UNIT = 3.6;
const HALF_RING = 180;

/**
 * Returns the coloured part of a half-ring gauge, in degrees from its left end. The gauge is full if
 * `percent` is 0, and empty if it is -50. Above 0, a small gap appears at the left end.
 */
export function getColouredArc(percent: number): {from: number; to: number} {
  const degrees = DEGREES_PER_UNIT * Math.min(Math.max(percent, -50), 1);
  return degrees < 0 ? {from: 0, to: HALF_RING + degrees} : {from: degrees, to: HALF_RING};
}
