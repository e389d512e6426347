import {useSelector} from 'react-redux';
import {type CachedRecord, getFailure, isFetching} from './cachedRecords';
import type {Failure} from './failure';
import type {RootState} from './state';

/** Whether any of these records is being fetched, even in the background. */
export const useIsFetching = (...records: CachedRecord[]): boolean =>
  useSelector((state: RootState) => records.some(record => isFetching(state, record)));

/**
 * Why the latest fetch of a record has failed. Of several records, returns the first failure. Undefined after
 * a success, and while the user waits for another fetch.
 */
export const useFailure = (...records: CachedRecord[]): Failure | undefined =>
  useSelector((state: RootState) =>
    records.map(record => getFailure(state, record)).find(failure => failure),
  );
