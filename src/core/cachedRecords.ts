import {createAction, createReducer, isAnyOf} from '@reduxjs/toolkit';
import {call, put, race, type SagaGenerator, select, take, wrapInTask} from './effects';
import type {RootState} from './state';

/*
 * What the app holds of the back end is old from the moment in which something was changed, until it
 * was fetched anew:
 *
 *     yield* whileTouching(['addresses'], () => apiSaga(api.deleteAddress, uuid));
 *
 * marks the addresses as old, whether or not an answer came. `refetchStaleRecords.ts` of the app says how
 * each record is fetched, which happens until it succeeds; whoever fetches it does so with
 * `bringUpToDate`. A record is fetched once at a time: who asks for one that is on its way gets that
 * answer, and if the record was touched meanwhile, the one after it.
 *
 * Nobody has asked for any of this, so it stays out of the way. It sets no busy mark and fails
 * quietly: a screen asks `useIsFetching` of its own record to say that it loads, and `useIsStale` to say
 * that it may have changed. Only `useIsChanged` may keep somebody from what they want to do: a fetch
 * that failed changes nothing.
 */

/**
 * What is held of the back end. A feature adds what it holds:
 *
 *     declare module '#/core/upToDate' {
 *       interface KeptRecords {addresses: true}
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface CachedRecords {}
export type CachedRecord = keyof CachedRecords;

interface Fetch {
  record: CachedRecord;
  /** How often the record had been touched when it began. */
  invalidations: number;
  /** By a clock that nobody sets: `performance.now()`. */
  at: number;
}

/** Something was changed, or may have been: what is held of it counts as old. */
export const recordsChanged = createAction<CachedRecord[]>('upToDate/TOUCHED');
/** What is held of these may be so no longer, though nobody here has changed it. */
export const recordsOutdated = createAction<CachedRecord[]>('upToDate/OUTDATED');
/** What would change these records has failed, and may still be carried out later. */
export const refetchLater = createAction<CachedRecord[]>('upToDate/LEFT_OPEN');
/** A record is on its way. */
const fetchStarted = createAction<Fetch>('upToDate/FETCH_BEGAN');
/** It is here, unless it could not be fetched, or the fetch was broken off. */
export const fetchEnded = createAction<Fetch & FetchResult>('upToDate/FETCH_ENDED');

interface Freshness {
  /** How often it was touched, or outdated. */
  invalidations: number;
  /** It was fetched at least once. */
  isCached: boolean;
  /** It was touched since it was fetched last. */
  isChanged: boolean;
  /** The same, or it is outdated, or could not be fetched anew. */
  isStale: boolean;
  /** The latest fetch, which may be over. */
  fetch?: Fetch & {isOver: boolean};
}

type UpToDateState = Partial<Record<CachedRecord, Freshness>>;

declare module '#/core/state' {
  interface RootState {
    cachedRecords: UpToDateState;
  }
}

const unknown: Freshness = {invalidations: 0, isCached: false, isChanged: false, isStale: false};

export const cachedRecordsReducer = createReducer({} as UpToDateState, builder => {
  builder
    .addCase(fetchStarted, (state, {payload: fetch}) => {
      state[fetch.record] = {...(state[fetch.record] ?? unknown), fetch: {...fetch, isOver: false}};
    })
    .addCase(fetchEnded, (state, {payload: {at, isFetched, record, invalidations}}) => {
      const held = state[record];
      // Another has begun since, or the store has: its answer went nowhere.
      if (held?.fetch?.at !== at) {
        return;
      }
      held.fetch.isOver = true;
      if (isFetched !== undefined) {
        // What was touched while it was on its way is old already.
        held.isStale = !isFetched || held.invalidations !== invalidations;
        held.isChanged &&= held.isStale;
        held.isCached ||= isFetched;
      }
    })
    .addMatcher(isAnyOf(recordsChanged, recordsOutdated), (state, {type, payload: records}) => {
      for (const record of records) {
        const held = state[record] ?? unknown;
        const isChanged = held.isChanged || type === recordsChanged.type;
        state[record] = {...held, invalidations: held.invalidations + 1, isChanged, isStale: true};
      }
    });
});

/** Whether what is held of a record may have changed. */
export function isStale({cachedRecords}: RootState, record: CachedRecord): boolean {
  const held = cachedRecords[record] ?? unknown;
  return held.isCached && held.isStale;
}

/** Whether somebody did what changes a record, and it wasn't fetched since. */
export function isChanged({cachedRecords}: RootState, record: CachedRecord): boolean {
  const held = cachedRecords[record] ?? unknown;
  return held.isCached && held.isChanged;
}

/** An answer that takes longer may never come: who needs it had better ask again. */
const LONGEST_TRUST_MS = 15_000;

/** Whether a record is being fetched, and there is hope for its answer. */
export function isFetching({cachedRecords}: RootState, record: CachedRecord): boolean {
  const {fetch} = cachedRecords[record] ?? unknown;
  return fetch !== undefined && !fetch.isOver && performance.now() - fetch.at < LONGEST_TRUST_MS;
}

/** Whether a record was asked for last no earlier than another: it knows what the other tells. */
export const isAsRecentAs = (
  {cachedRecords}: RootState,
  record: CachedRecord,
  other: CachedRecord,
) => (cachedRecords[record]?.fetch?.at ?? 0) >= (cachedRecords[other]?.fetch?.at ?? 0);

/** Whether a record was asked for after a moment of `performance.now()`, and has come. */
export function isFetchedSince(
  {cachedRecords}: RootState,
  record: CachedRecord,
  time: number,
): boolean {
  const held = cachedRecords[record] ?? unknown;
  return held.isCached && !held.isStale && (held.fetch?.at ?? 0) >= time;
}

export const getInvalidations = ({cachedRecords}: RootState, record: CachedRecord): number =>
  cachedRecords[record]?.invalidations ?? 0;

/** Does what changes these records. However it ends, they are old then. */
export const invalidateAfter = wrapInTask(function* <Answer>(
  records: CachedRecord[],
  work: () => SagaGenerator<Answer>,
): SagaGenerator<Answer> {
  try {
    return (yield* call(work)) as Answer;
  } catch (error) {
    yield* put(refetchLater(records));
    throw error;
  } finally {
    yield* put(recordsChanged(records));
  }
});

interface FetchResult {
  /** False after a failure. Undefined if the fetch was cancelled, or replaced by a newer one. */
  isFetched?: boolean;
  /** What `work` has thrown. */
  error?: unknown;
}

/** Returns false if a newer fetch of the same record has cancelled this one. */
const tryToFetch = wrapInTask(function* (
  record: CachedRecord,
  work: () => SagaGenerator<unknown>,
): SagaGenerator<boolean> {
  const fetch = {
    record,
    invalidations: yield* select(getInvalidations, record),
    at: performance.now(),
  };
  const isNewer = (action: {type: string}) =>
    fetchStarted.match(action) && action.payload.record === record;
  yield* put(fetchStarted(fetch));
  let result: FetchResult = {};
  try {
    const {answer, newer} = yield* race({answer: call(work), newer: take(isNewer)});
    result = newer ? {} : {isFetched: answer !== false};
    return !newer;
  } catch (error) {
    result = {isFetched: false, error};
    throw error;
  } finally {
    yield* put(fetchEnded({...fetch, ...result}));
  }
});

export function* untilFetched(record: CachedRecord) {
  while (yield* select(isFetching, record)) {
    yield* take(fetchEnded);
  }
}

/**
 * Fetches a record even if a fetch is in flight, and cancels that one. Use it when the user opens another
 * item, such as a loan: a late response for the previous item must not replace it.
 */
export function* fetchLatest(record: CachedRecord, work: () => SagaGenerator<unknown>) {
  while (!(yield* tryToFetch(record, work))) {
    yield* call(untilFetched, record);
  }
}

/**
 * Waits for the fetch in flight. Throws the error with which it fails. Returns false if it was cancelled,
 * or if the record was invalidated since it began.
 */
function* joinFetch(record: CachedRecord): SagaGenerator<boolean> {
  const isEnd = (action: {type: string}): action is ReturnType<typeof fetchEnded> =>
    fetchEnded.match(action) && action.payload.record === record;
  const {error, isFetched, invalidations} = (yield* take(isEnd)).payload;
  const isCurrent =
    isFetched !== undefined && invalidations === (yield* select(getInvalidations, record));
  if (isCurrent && error) {
    throw error;
  }
  // Of several callers that have waited, only the first refetches: the others find its fetch in flight.
  yield* call(async () => {});
  return isCurrent;
}

/**
 * Fetches a record. Concurrent callers share one request and its result, including the error. `work`
 * returns false for a failure that it has handled itself.
 */
export function* bringUpToDate(record: CachedRecord, work: () => SagaGenerator<unknown>) {
  let isDone = false;
  while (!isDone) {
    const isInFlight = yield* select(isFetching, record);
    isDone = yield* isInFlight ? joinFetch(record) : tryToFetch(record, work);
  }
}
