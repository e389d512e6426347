import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';

/** Whether a request that one of these actions has started is pending. */
export const useIsBusyWith = (...requests: {type: string}[]): boolean =>
  useSelector(({useEverywhere}: RootState) =>
    requests.some(({type}) => useEverywhere.openRequests.includes(type)),
  );
