/**
 * For slices that share one loading flag between several requests. The flag stays true until all of them have
 * ended.
 */
export interface RequestCount {
  isAwaitingNetworkRequest: boolean;
  openRequests: number;
}

export function countRequests(state: RequestCount, change: 1 | -1) {
  // The count must not become negative: a request may end after a logout has reset the count to 0.
  state.openRequests = Math.max(state.openRequests + change, 0);
  state.isAwaitingNetworkRequest = state.openRequests > 0;
}
