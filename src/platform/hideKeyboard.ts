/** Hides the phone's keyboard, so that it doesn't cover the screen. Does nothing in a browser. */
export const hideKeyboard = () => {};
