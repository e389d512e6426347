import {useSelector} from 'react-redux';
import {type CachedRecord, isChanged, isFetching, isStale} from './cachedRecords';
import type {RootState} from './state';

/** Whether any of these records may be stale. Show it, but don't disable anything because of it. */
export const useIsStale = (...records: CachedRecord[]): boolean =>
  useSelector((state: RootState) => records.some(record => isStale(state, record)));

/** Whether a request has changed any of these records since they were fetched, or may have. */
export const useIsChanged = (...records: CachedRecord[]): boolean =>
  useSelector((state: RootState) => records.some(record => isChanged(state, record)));

/** Whether any of these records is being fetched, also in the background. */
export const useIsFetching = (...records: CachedRecord[]): boolean =>
  useSelector((state: RootState) => records.some(record => isFetching(state, record)));
