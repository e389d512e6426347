const HALF_RING = 180;

/**
 * Returns how many degrees of a half-ring gauge are coloured, from its left end. The gauge shows the
 * available credit, so it is full if `usage` is 0, and empty if it is 1 or more.
 */
export const getColouredArc = (usage: number): number =>
  HALF_RING * (1 - Math.min(Math.max(usage, 0), 1));
