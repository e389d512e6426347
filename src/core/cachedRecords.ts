import {createAction, createReducer} from '@reduxjs/toolkit';
import {call, put, race, type SagaGenerator, select, take, wrapInTask} from './effects';
import type {Failure} from './failure';
import type {RootState} from './state';

/*
 * Tracks which cached back-end records are stale, and refetches them. Wrap each request that changes records:
 *
 *     yield* invalidateAfter(['billers', 'bills'], () => apiSaga(saveBillPayReminder, biller));
 *
 * After the request, `src/app/refetchStaleRecords.ts` refetches the records until that succeeds. To fetch a
 * record yourself, use `fetchRecord` of `src/api`: concurrent callers share one request. If the fetch fails,
 * `useFailure` returns the error, which a screen shows only while it has no data.
 */

/**
 * The names of the cached records. Each feature adds its own:
 *
 *     declare module '#/core/cachedRecords' {
 *       interface CachedRecords {addresses: true}
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface CachedRecords {}
export type CachedRecord = keyof CachedRecords;

interface Fetch {
  /** Tells fetches of the same record apart, even if they start at the same time. */
  id: number;
  record: CachedRecord;
  /** How often the record had been invalidated when the fetch started. */
  invalidations: number;
  /** When the fetch started, by `performance.now()`, because the user can't change that clock. */
  startedAt: number;
}

/** Invalidates and refetches records that may have changed in the back end. */
export const recordsChanged = createAction<CachedRecord[]>('cachedRecords/CHANGED');
const fetchStarted = createAction<Fetch>('cachedRecords/FETCH_STARTED');
export const fetchEnded = createAction<Fetch & FetchResult>('cachedRecords/FETCH_ENDED');
/** Stores why a record couldn't be fetched. Without `failure`, removes the stored failure. */
export const setFailure = createAction<{record: CachedRecord; failure?: Failure}>(
  'cachedRecords/SET_FAILURE',
);

/** An action that fetches a record. */
export interface FetchRequest {
  type: string;
  /** `isBackground` is true for a refetch that no user waits for. */
  meta?: {isBackground: boolean};
}

interface Freshness {
  /** How often the record was invalidated. */
  invalidations: number;
  /** Whether the record was fetched at least once. */
  isCached: boolean;
  /** Whether the record may be out of date, because it was invalidated or its latest fetch failed. */
  isStale: boolean;
  /** The latest fetch, in flight or finished. */
  fetch?: Fetch & {isOver: boolean};
  /** Why the latest fetch has failed. */
  failure?: Failure;
}

type CachedRecordsState = Partial<Record<CachedRecord, Freshness>>;

declare module '#/core/state' {
  interface RootState {
    cachedRecords: CachedRecordsState;
  }
}

const neverFetched: Freshness = {invalidations: 0, isCached: false, isStale: false};

export const cachedRecordsReducer = createReducer({} as CachedRecordsState, builder => {
  builder
    .addCase(fetchStarted, (state, {payload: fetch}) => {
      state[fetch.record] = {
        ...(state[fetch.record] ?? neverFetched),
        fetch: {...fetch, isOver: false},
      };
    })
    .addCase(fetchEnded, (state, {payload: {id, isFetched, record, invalidations}}) => {
      const freshness = state[record];
      // Ignore the result if a newer fetch has replaced this one, or if the store was reset.
      if (freshness?.fetch?.id !== id) {
        return;
      }
      freshness.fetch.isOver = true;
      if (isFetched !== undefined) {
        // If the record was invalidated during the fetch, the response may not include the change.
        freshness.isStale = !isFetched || freshness.invalidations !== invalidations;
        freshness.isCached ||= isFetched;
      }
      if (isFetched) {
        delete freshness.failure;
      }
    })
    .addCase(setFailure, (state, {payload: {record, failure}}) => {
      const freshness = state[record];
      if (freshness) {
        freshness.failure = failure;
      }
    })
    .addCase(recordsChanged, (state, {payload: records}) => {
      for (const record of records) {
        const freshness = state[record] ?? neverFetched;
        state[record] = {
          ...freshness,
          invalidations: freshness.invalidations + 1,
          isStale: true,
        };
      }
    });
});

/** Whether a cached record may be out of date. */
export function isStale({cachedRecords}: RootState, record: CachedRecord): boolean {
  const freshness = cachedRecords[record] ?? neverFetched;
  return freshness.isCached && freshness.isStale;
}

/** After this time, a fetch no longer counts as in flight, so that another one can start. */
const FETCH_TIMEOUT_MS = 15_000;

export function isFetching({cachedRecords}: RootState, record: CachedRecord): boolean {
  const {fetch} = cachedRecords[record] ?? neverFetched;
  return (
    fetch !== undefined && !fetch.isOver && performance.now() - fetch.startedAt < FETCH_TIMEOUT_MS
  );
}

/** Whether the latest fetch of `record` started after that of `other`, or at the same time. */
export const isAsRecentAs = (
  {cachedRecords}: RootState,
  record: CachedRecord,
  other: CachedRecord,
) =>
  (cachedRecords[record]?.fetch?.startedAt ?? 0) >= (cachedRecords[other]?.fetch?.startedAt ?? 0);

/** Why the latest fetch of a record has failed. */
export const getFailure = ({cachedRecords}: RootState, record: CachedRecord): Failure | undefined =>
  cachedRecords[record]?.failure;

export const getInvalidations = ({cachedRecords}: RootState, record: CachedRecord): number =>
  cachedRecords[record]?.invalidations ?? 0;

/** Runs a request that changes these records. Invalidates them afterwards, even if the request fails. */
export const invalidateAfter = wrapInTask(function* <Result>(
  records: CachedRecord[],
  change: () => SagaGenerator<Result>,
): SagaGenerator<Result> {
  try {
    return (yield* call(change)) as Result;
  } finally {
    yield* put(recordsChanged(records));
  }
});

interface FetchResult {
  /** False after a failure. Undefined if the fetch was cancelled, or replaced by a newer one. */
  isFetched?: boolean;
  error?: unknown;
}

let fetchCount = 0;

/** Fetches a record. Returns false if a newer fetch of the same record has cancelled this one. */
const tryToFetch = wrapInTask(function* (
  record: CachedRecord,
  sendRequest: () => SagaGenerator<unknown>,
): SagaGenerator<boolean> {
  const fetch: Fetch = {
    id: ++fetchCount,
    record,
    invalidations: yield* select(getInvalidations, record),
    startedAt: performance.now(),
  };
  const isNewer = (action: {type: string}) =>
    fetchStarted.match(action) && action.payload.record === record;
  yield* put(fetchStarted(fetch));
  let result: FetchResult = {};
  try {
    const {isFetched, newer} = yield* race({isFetched: call(sendRequest), newer: take(isNewer)});
    result = newer ? {} : {isFetched: isFetched !== false};
    return !newer;
  } catch (error) {
    result = {isFetched: false, error};
    throw error;
  } finally {
    yield* put(fetchEnded({...fetch, ...result}));
  }
});

/** Waits until no fetch of the record is in flight. */
export function* untilFetched(record: CachedRecord) {
  while (yield* select(isFetching, record)) {
    yield* take(fetchEnded);
  }
}

/**
 * Fetches a record, and cancels an earlier fetch that is still in flight. Use this when the user opens
 * another item, such as a loan, so that a late response for the previous item can't replace it.
 */
export function* fetchLatest(record: CachedRecord, sendRequest: () => SagaGenerator<unknown>) {
  while (!(yield* tryToFetch(record, sendRequest))) {
    yield* call(untilFetched, record);
  }
}

/**
 * Waits for the fetch in flight, and throws its error. Returns false if the record has to be fetched again,
 * because the fetch was cancelled or the record was invalidated meanwhile.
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
  // Let the waiting callers continue one after another: the first one refetches the record, and the others
  // wait for that fetch.
  yield* call(async () => {});
  return isCurrent;
}

/**
 * Fetches a record. Concurrent callers share one request, and its result or error. `sendRequest` returns
 * false if it has handled an error itself.
 */
export function* bringUpToDate(record: CachedRecord, sendRequest: () => SagaGenerator<unknown>) {
  let isDone = false;
  while (!isDone) {
    const isInFlight = yield* select(isFetching, record);
    isDone = yield* isInFlight ? joinFetch(record) : tryToFetch(record, sendRequest);
  }
}
