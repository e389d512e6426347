import {useState} from 'react';

/**
 * State that belongs to something, such as what was chosen for a bill: once that is another one, the
 * state begins anew.
 */
export function useStateOf<State extends object>(owner: unknown, initialState: State) {
  const [held, setHeld] = useState({owner, state: initialState});
  const stateOf = ({owner: holder, state}: typeof held) =>
    holder === owner ? state : initialState;
  const change = (changes: Partial<State>) =>
    setHeld(latest => ({owner, state: {...stateOf(latest), ...changes}}));
  return [stateOf(held), change] as const;
}
