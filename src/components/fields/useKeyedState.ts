import {useState} from 'react';

/** State that belongs to `owner`, such as the choices made for a bill. A new owner resets it. */
export function useKeyedState<State extends object>(owner: unknown, initialState: State) {
  const [held, setHeld] = useState({owner, state: initialState});
  const stateOf = ({owner: holder, state}: typeof held) =>
    holder === owner ? state : initialState;
  const change = (changes: Partial<State>) =>
    setHeld(latest => ({owner, state: {...stateOf(latest), ...changes}}));
  return [stateOf(held), change] as const;
}
