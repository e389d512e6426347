import {type Draft, original} from '@reduxjs/toolkit';
import {keepEqualParts} from './keepEqualParts';

/*
 * What most cases of a reducer do:
 *
 *     .addCase(actions.setAddress, keep('address'))
 *     .addCase(actions.clearError, set('error', null))
 */

/** Keeps what the action brings as this member of the slice. */
export const keep =
  <State, Name extends keyof State>(name: Name) =>
  (state: State, {payload}: {payload: State[Name]}) => {
    state[name] = payload;
  };

/** The same, but for the parts that are equal to what is held. */
export const keepChanges =
  <State, Name extends keyof State>(name: Name) =>
  (state: State, {payload}: {payload: State[Name]}) => {
    state[name] = keepEqualParts(original(state as Draft<State>)[name], payload);
  };

/** Gives a member of the slice a value that is always the same. */
export const set =
  <State, Name extends keyof State>(name: Name, value: State[Name]) =>
  (state: State) => {
    state[name] = value;
  };
