/** The sandbox serves the app and its API at the same address. */
export const sandboxAddress = `${window.location.origin}/api/`;
