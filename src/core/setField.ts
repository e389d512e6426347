import type {PayloadAction} from '@reduxjs/toolkit';

/** For a reducer's case that keeps the payload in a field of the slice, and does nothing else. */
export const setField =
  <Field extends string>(field: Field) =>
  <State extends Partial<Record<Field, unknown>>>(
    state: State,
    {payload}: PayloadAction<State[Field]>,
  ) => {
    state[field] = payload;
  };
