/** A slice's loading flag. It is true while any of the slice's requests is in flight. */
export interface RequestCount {
  isAwaitingNetworkRequest: boolean;
  openRequests: number;
}

export function countRequests(state: RequestCount, change: 1 | -1) {
  // Requests of the previous user may finish after a logout, when the slice is new.
  state.openRequests = Math.max(state.openRequests + change, 0);
  state.isAwaitingNetworkRequest = state.openRequests > 0;
}
