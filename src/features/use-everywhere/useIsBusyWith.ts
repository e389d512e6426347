import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';

/** Whether a request that the user has started with one of these actions is pending. */
export const useIsBusyWith = (...requests: {type: string}[]): boolean =>
  useSelector(({useEverywhere}: RootState) =>
    requests.some(({type}) => useEverywhere.openRequests.includes(type)),
  );
