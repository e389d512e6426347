/** Thrown if the app is in a state that should be impossible. */
export class InvalidApplicationStateError extends Error {}
