/** Thrown in a state that should be impossible. It goes to crash reporting, and the user sees nothing. */
export class InvalidApplicationStateError extends Error {}
