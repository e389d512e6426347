import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';

/** Whether the person has asked for something by one of these actions, and waits for it. */
export const useIsBusyWith = (...requests: {type: string}[]): boolean =>
  useSelector(({useEverywhere}: RootState) =>
    requests.some(({type}) => useEverywhere.openRequests.includes(type)),
  );
