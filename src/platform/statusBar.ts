/**
 * The bar with the clock, which lies over the top of the screen: the screen's own colour shows
 * through it. A browser has none.
 */
export const statusBar = {
  /** The phone needs to know which text colour is readable on the screen. */
  setContent(_colour: 'dark' | 'light') {},
};
