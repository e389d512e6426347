/** Hides a phone's keyboard, which may cover the result. In a browser, the field keeps the focus. */
export const hideKeyboard = () => {};
