/** The sandbox serves the app and answers it at the same address. */
export const sandboxAddress = `${window.location.origin}/api/`;
