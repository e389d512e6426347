import {useState} from 'react';
import {useSelector} from 'react-redux';
import {isFetchedSince} from '#/core/cachedRecords';
import type {RootState} from '#/core/state';

/**
 * How much of the debt was paid from elsewhere while the person looks at it, in `amountE5`: a transfer
 * has arrived, or a card was charged.
 */
export function useArrivedAmount(totalE5?: number): number {
  const [openedAt] = useState(() => performance.now());
  const [knownE5, setKnownE5] = useState<number>();
  const [arrivedE5, setArrivedE5] = useState(0);
  // What was held from before may have been paid long ago.
  const isKnown = useSelector((state: RootState) => isFetchedSince(state, 'debt', openedAt));
  if (isKnown && totalE5 !== knownE5) {
    setKnownE5(totalE5);
    setArrivedE5(arrivedE5 + Math.max((knownE5 ?? 0) - (totalE5 ?? 0), 0));
  }
  return arrivedE5;
}
