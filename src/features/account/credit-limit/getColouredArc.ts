const DEGREES_PER_UNIT = 3.6;
const HALF_RING = 180;

/**
 * Returns the coloured part of a gauge's half ring, in degrees from its left end. At 0 the whole ring is
 * coloured, and at -50 none of it. Values below -50 or above 1 are clamped.
 */
export function getColouredArc(percent: number): {from: number; to: number} {
  const degrees = DEGREES_PER_UNIT * Math.min(Math.max(percent, -50), 1);
  return degrees < 0 ? {from: 0, to: HALF_RING + degrees} : {from: degrees, to: HALF_RING};
}
