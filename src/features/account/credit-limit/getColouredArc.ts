const DEGREES_PER_UNIT = 3.6;
const HALF_RING = 180;

/**
 * The coloured part of a gauge's half ring, in degrees from its left end. The whole ring is
 * coloured at 0, and nothing at -50. A balance over the limit gives less than -50, and a credit
 * balance more than 1: both are clamped.
 */
export function getColouredArc(percent: number): {from: number; to: number} {
  const degrees = DEGREES_PER_UNIT * Math.min(Math.max(percent, -50), 1);
  return degrees < 0 ? {from: 0, to: HALF_RING + degrees} : {from: degrees, to: HALF_RING};
}
