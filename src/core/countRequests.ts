/** The busy mark of a slice, which stays for as long as any of its requests runs. */
export interface RequestCount {
  isAwaitingNetworkRequest: boolean;
  /** How many runs have set the mark and not yet taken it back. */
  openRequests: number;
}

export function countRequests(state: RequestCount, change: 1 | -1) {
  // Requests of the previous user may finish after a logout, when the slice is new.
  state.openRequests = Math.max(state.openRequests + change, 0);
  state.isAwaitingNetworkRequest = state.openRequests > 0;
}
