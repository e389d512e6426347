import * as actions from './actions';

export const loadingFlag = [
  actions.startBlockingNetworkRequest,
  actions.finishBlockingNetworkRequest,
] as const;
