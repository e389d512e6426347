import {type Draft, original, type PayloadAction} from '@reduxjs/toolkit';

function isRecord(value: unknown): value is Record<string, unknown> {
  return (
    typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype
  );
}

/**
 * Returns the new value, but reuses every part of the held one that is equal. If nothing has
 * changed, the reference stays the same and no screen renders again.
 */
export function keepEqualParts<T>(held: unknown, next: T): T {
  if (Object.is(held, next)) {
    return next;
  }
  if (Array.isArray(held) && Array.isArray(next)) {
    const items = next.map((item, index) => keepEqualParts(held[index], item));
    const isSame = held.length === items.length && items.every((item, i) => item === held[i]);
    return (isSame ? held : items) as T;
  }
  if (isRecord(held) && isRecord(next)) {
    const keys = Object.keys(next);
    const members = Object.fromEntries(
      keys.map(key => [key, keepEqualParts(held[key], next[key])]),
    );
    const isSame =
      Object.keys(held).length === keys.length &&
      keys.every(key => key in held && members[key] === held[key]);
    return (isSame ? held : members) as T;
  }
  return next;
}

/** Like `setField`, for what the back end sends again: its equal parts stay the same. */
export const updateField =
  <Field extends string>(field: Field) =>
  <State extends Record<Field, unknown>>(state: State, {payload}: PayloadAction<State[Field]>) => {
    state[field] = keepEqualParts(original(state as Draft<State>)?.[field], payload);
  };
