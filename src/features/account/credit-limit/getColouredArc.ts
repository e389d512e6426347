const DEGREES_PER_UNIT = 3.6;
const HALF_RING = 180;

/**
 * Returns the coloured part of a gauge's half ring, in degrees from its left end. The ring is full at 0 and
 * empty at -50. Lower values (a balance over the limit) are clamped to -50, and values above 1 (a credit
 * balance) to 1.
 */
export function getColouredArc(percent: number): {from: number; to: number} {
  const degrees = DEGREES_PER_UNIT * Math.min(Math.max(percent, -50), 1);
  return degrees < 0 ? {from: 0, to: HALF_RING + degrees} : {from: degrees, to: HALF_RING};
}
