/** For a reducer's case that keeps the payload in a field of the slice, and does nothing else. */
export const setField =
  <State, Field extends keyof State>(field: Field) =>
  (state: State, {payload}: {payload: State[Field]}) => {
    state[field] = payload;
  };

/** For a case that always gives a field the same value. */
export const setFieldTo =
  <State, Field extends keyof State>(field: Field, value: State[Field]) =>
  (state: State) => {
    state[field] = value;
  };
