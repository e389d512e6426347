import {useState} from 'react';
import {useSelector} from 'react-redux';
import {isFetchedSince} from '#/core/cachedRecords';
import type {RootState} from '#/core/state';

/**
 * Returns by how much the debt has decreased while the screen is open, in `amountE5`, because a transfer has
 * arrived or a card was charged.
 */
export function useArrivedAmount(totalE5?: number): number {
  const [openedAt] = useState(() => performance.now());
  const [previousE5, setPreviousE5] = useState<number>();
  const [arrivedE5, setArrivedE5] = useState(0);
  // Ignore a debt that was fetched before the screen opened, because payments may have arrived since then.
  const isFresh = useSelector((state: RootState) => isFetchedSince(state, 'debt', openedAt));
  if (isFresh && totalE5 !== previousE5) {
    setPreviousE5(totalE5);
    setArrivedE5(arrivedE5 + Math.max((previousE5 ?? 0) - (totalE5 ?? 0), 0));
  }
  return arrivedE5;
}
