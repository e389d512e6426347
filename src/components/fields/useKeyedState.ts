import {useState} from 'react';

/** State that is reset when the `key` changes, such as the choices made for one bill. */
export function useKeyedState<State extends object>(key: unknown, initialState: State) {
  const [stored, setStored] = useState({key, state: initialState});
  const getState = ({key: storedKey, state}: typeof stored) =>
    storedKey === key ? state : initialState;
  const change = (changes: Partial<State>) =>
    setStored(latest => ({key, state: {...getState(latest), ...changes}}));
  return [getState(stored), change] as const;
}
