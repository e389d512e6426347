/**
 * The phone's status bar, which is transparent and lies over the top of the screen. A browser has none.
 */
export const statusBar = {
  /** Sets the colour of the bar's text, which has to be readable on the screen. */
  setContent(_colour: 'dark' | 'light') {},
};
