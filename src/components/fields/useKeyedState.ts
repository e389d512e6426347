import {useState} from 'react';

/**
 * Like `useState`, but resets the state when the `key` changes. For example, a choice made for one bill
 * doesn't apply to the next bill.
 */
export function useKeyedState<State extends object>(key: unknown, initialState: State) {
  const [stored, setStored] = useState({key, state: initialState});
  const getState = ({key: storedKey, state}: typeof stored) =>
    storedKey === key ? state : initialState;
  const change = (changes: Partial<State>) =>
    setStored(latest => ({key, state: {...getState(latest), ...changes}}));
  return [getState(stored), change] as const;
}
