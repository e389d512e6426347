import {type Draft, original, type PayloadAction} from '@reduxjs/toolkit';

function isRecord(value: unknown): value is Record<string, unknown> {
  return (
    typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype
  );
}

/**
 * Returns `next`, but reuses every equal part of `previous`. If nothing has changed, the reference stays the
 * same, so that no screen re-renders.
 */
export function reuseUnchangedParts<T>(previous: unknown, next: T): T {
  if (Object.is(previous, next)) {
    return next;
  }
  if (Array.isArray(previous) && Array.isArray(next)) {
    const items = next.map((item, index) => reuseUnchangedParts(previous[index], item));
    const isSame =
      previous.length === items.length && items.every((item, i) => item === previous[i]);
    return (isSame ? previous : items) as T;
  }
  if (isRecord(previous) && isRecord(next)) {
    const keys = Object.keys(next);
    const members = Object.fromEntries(
      keys.map(key => [key, reuseUnchangedParts(previous[key], next[key])]),
    );
    const isSame =
      Object.keys(previous).length === keys.length &&
      keys.every(key => key in previous && members[key] === previous[key]);
    return (isSame ? previous : members) as T;
  }
  return next;
}

/** Creates a case reducer that stores a refetched record in a field. Unchanged parts keep their reference. */
export const updateField =
  <Field extends string>(field: Field) =>
  <State extends Record<Field, unknown>>(state: State, {payload}: PayloadAction<State[Field]>) => {
    state[field] = reuseUnchangedParts(original(state as Draft<State>)?.[field], payload);
  };
