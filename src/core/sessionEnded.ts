/**
 * Ends work that was begun for a session which is over by now. Nobody is told of it: there is
 * nothing to show to the next person, and nothing went wrong.
 */
export class SessionEnded extends Error {
  constructor() {
    super('The session for which this was asked has ended');
  }
}
