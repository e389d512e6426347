/** The members of a slice whose loading flag is true while any of its requests is in flight. */
export interface RequestCount {
  isAwaitingNetworkRequest: boolean;
  openRequests: number;
}

export function countRequests(state: RequestCount, change: 1 | -1) {
  // A request of the previous user may end after the logout has reset the count to 0.
  state.openRequests = Math.max(state.openRequests + change, 0);
  state.isAwaitingNetworkRequest = state.openRequests > 0;
}
