import {useSelector} from 'react-redux';
import type {RootState} from './state';
import {isOld, isOnItsWay, type KeptRecord} from './upToDate';

/** Whether any of these records may have changed since it was fetched. */
export const useIsOld = (...records: KeptRecord[]): boolean =>
  useSelector((state: RootState) => records.some(record => isOld(state, record)));

/** Whether any of these records is being fetched, whoever asked for it. */
export const useIsOnItsWay = (...records: KeptRecord[]): boolean =>
  useSelector((state: RootState) => records.some(record => isOnItsWay(state, record)));
