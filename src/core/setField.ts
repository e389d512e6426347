/** Creates a case reducer that stores the payload in a field of the slice. */
export const setField =
  <State, Field extends keyof State>(field: Field) =>
  (state: State, {payload}: {payload: State[Field]}) => {
    state[field] = payload;
  };

/** Creates a case reducer that sets a field to a fixed value. */
export const setFieldTo =
  <State, Field extends keyof State>(field: Field, value: State[Field]) =>
  (state: State) => {
    state[field] = value;
  };
