import {useState} from 'react';
import {useSelector} from 'react-redux';
import {isFetchedSince} from '#/core/cachedRecords';
import type {RootState} from '#/core/state';

/** Returns how much of the debt was paid since the screen opened, in hundred-thousandths of a peso. */
export function useArrivedAmount(totalE5?: number): number {
  const [openedAt] = useState(() => performance.now());
  const [previousE5, setPreviousE5] = useState<number>();
  const [arrivedE5, setArrivedE5] = useState(0);
  // Ignore a debt that was fetched before the screen opened. It may not include earlier payments.
  const isFresh = useSelector((state: RootState) => isFetchedSince(state, 'debt', openedAt));
  if (isFresh && totalE5 !== previousE5) {
    setPreviousE5(totalE5);
    setArrivedE5(arrivedE5 + Math.max((previousE5 ?? 0) - (totalE5 ?? 0), 0));
  }
  return arrivedE5;
}
