import {useEffect, useState} from 'react';
import {useSelector} from 'react-redux';
import type {RootState} from './state';
import {isOld, type KeptRecord} from './upToDate';

/** Whether any of these records may have changed since it was fetched. */
export const useIsOld = (...records: KeptRecord[]): boolean =>
  useSelector((state: RootState) => records.some(record => isOld(state, record)));

/** A record is usually fetched again faster than this, and then nothing flashes. */
const PATIENCE_MS = 1500;

/** Whether that lasts, because they can't be fetched. */
export function useStaysOld(...records: KeptRecord[]): boolean {
  const isOldNow = useIsOld(...records);
  const [isLasting, setIsLasting] = useState(false);
  useEffect(() => {
    if (isOldNow) {
      const timer = setTimeout(() => setIsLasting(true), PATIENCE_MS);
      return () => clearTimeout(timer);
    }
    setIsLasting(false);
  }, [isOldNow]);
  return isOldNow && isLasting;
}
