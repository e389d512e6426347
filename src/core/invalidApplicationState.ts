/** A state that should not occur. It goes to crash reporting; the person is shown nothing. */
export class InvalidApplicationStateError extends Error {}
