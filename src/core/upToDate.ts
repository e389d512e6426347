import {createAction, createReducer} from '@reduxjs/toolkit';
import {call, put, type SagaGenerator, select} from './effects';
import type {RootState} from './state';

/*
 * What the app holds of the back end is old from the moment in which something was changed, until it
 * was fetched anew:
 *
 *     yield* whileTouching(['addresses'], () => apiSaga(api.deleteAddress, uuid));
 *
 * marks the addresses as old, whether or not an answer came. `keepUpToDate.ts` of the app says how
 * each record is fetched, which happens until it succeeds; whoever fetches it does so with
 * `bringUpToDate`. A screen asks `useIsOld`, says so, and offers nothing that rests on old facts.
 */

/**
 * What is held of the back end. A feature adds what it holds:
 *
 *     declare module '#/core/upToDate' {
 *       interface KeptRecords {addresses: true}
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface KeptRecords {}
export type KeptRecord = keyof KeptRecords;

/** Something was changed, or may have been: what is held of it counts as old. */
export const touched = createAction<KeptRecord[]>('upToDate/TOUCHED');
/** What would change these records has failed, and may still be carried out later. */
export const leftOpen = createAction<KeptRecord[]>('upToDate/LEFT_OPEN');
/** A record was fetched that had been touched so many times when its fetch began. */
export const fetched = createAction<{record: KeptRecord; touches: number}>('upToDate/FETCHED');
/** It could not be fetched: what is held of it may be old. */
const notFetched = createAction<KeptRecord>('upToDate/NOT_FETCHED');

interface Freshness {
  touches: number;
  /** It was fetched at least once. */
  isHeld: boolean;
  /** It was touched since it was fetched last, or could not be fetched anew. */
  isTouched: boolean;
}

type UpToDateState = Partial<Record<KeptRecord, Freshness>>;

declare module '#/core/state' {
  interface RootState {
    upToDate: UpToDateState;
  }
}

export const upToDateReducer = createReducer({} as UpToDateState, builder => {
  builder
    .addCase(touched, (state, {payload: records}) => {
      for (const record of records) {
        const {touches = 0, isHeld = false} = state[record] ?? {};
        state[record] = {touches: touches + 1, isHeld, isTouched: true};
      }
    })
    .addCase(fetched, (state, {payload: {record, touches}}) => {
      const {touches: current = 0} = state[record] ?? {};
      // What was touched while it was on its way is old already.
      state[record] = {touches: current, isHeld: true, isTouched: current !== touches};
    })
    .addCase(notFetched, (state, {payload: record}) => {
      const {touches = 0, isHeld = false} = state[record] ?? {};
      state[record] = {touches, isHeld, isTouched: true};
    });
});

/** Whether what is held of a record may have changed. */
export function isOld({upToDate}: RootState, record: KeptRecord): boolean {
  const {isHeld, isTouched} = upToDate[record] ?? {};
  return Boolean(isHeld && isTouched);
}

/** Whether a record is held, and nothing speaks against it. */
export function isUpToDate({upToDate}: RootState, record: KeptRecord): boolean {
  const {isHeld, isTouched} = upToDate[record] ?? {};
  return Boolean(isHeld && !isTouched);
}

export const getTouches = ({upToDate}: RootState, record: KeptRecord): number =>
  upToDate[record]?.touches ?? 0;

/** Does what changes these records. However it ends, they are old then. */
export function* whileTouching<Answer>(
  records: KeptRecord[],
  work: () => SagaGenerator<Answer>,
): SagaGenerator<Answer> {
  try {
    return (yield* call(work)) as Answer;
  } catch (error) {
    yield* put(leftOpen(records));
    throw error;
  } finally {
    yield* put(touched(records));
  }
}

/**
 * Fetches a record and keeps it. It is up to date then, unless it was touched meanwhile. A fetch that
 * tells of its failure itself gives false.
 */
export function* bringUpToDate(record: KeptRecord, fetch: () => SagaGenerator<unknown>) {
  const touches = yield* select(getTouches, record);
  const isFetched = (yield* call(fetch)) !== false;
  yield* put(isFetched ? fetched({record, touches}) : notFetched(record));
}
