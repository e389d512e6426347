const DEGREES_PER_UNIT = 3.6;
const HALF_RING = 180;

/**
 * The coloured part of a gauge's half ring, in degrees from its left end. At 0 that is all of it. Below
 * 0 it ends the sooner, and at -50 nothing is left. A balance over the limit goes below that, and a
 * credit balance above 1: both look like the nearest gauge that makes sense.
 */
export function getColouredArc(percent: number): {from: number; to: number} {
  const degrees = DEGREES_PER_UNIT * Math.min(Math.max(percent, -50), 1);
  return degrees < 0 ? {from: 0, to: HALF_RING + degrees} : {from: degrees, to: HALF_RING};
}
