import {useSelector} from 'react-redux';
import {type CachedRecord, isChanged, isFetching, isStale} from './cachedRecords';
import type {RootState} from './state';

/** Whether any of these records may be out of date. Use this for notices only, not for disabling buttons. */
export const useIsStale = (...records: CachedRecord[]): boolean =>
  useSelector((state: RootState) => records.some(record => isStale(state, record)));

/** Whether a request may have changed any of these records since they were fetched. */
export const useIsChanged = (...records: CachedRecord[]): boolean =>
  useSelector((state: RootState) => records.some(record => isChanged(state, record)));

/** Whether any of these records is being fetched, even in the background. */
export const useIsFetching = (...records: CachedRecord[]): boolean =>
  useSelector((state: RootState) => records.some(record => isFetching(state, record)));
