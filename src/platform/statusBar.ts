/**
 * The bar with the clock, which lies over the top of the screen: the screen's own colour shows
 * through it. A browser has none.
 */
export const statusBar = {
  /** Android needs to be told which colour of text can be read on the screen. */
  setContent(_colour: 'dark' | 'light') {},
};
