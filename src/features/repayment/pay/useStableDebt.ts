import {useState} from 'react';
import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';

/** Selects a part of the debt. Once loaded, the result doesn't change while a card payment is pending. */
export function useStableDebt<Part>(select: (state: RootState) => Part): Part {
  const part = useSelector(select);
  const isPaying = useSelector(({repayment}: RootState) => repayment.isAwaitingNetworkRequest);
  const [stablePart, setStablePart] = useState(part);
  const isFrozen = isPaying && (stablePart ?? null) !== null;
  if (!isFrozen && stablePart !== part) {
    setStablePart(part);
  }
  return isFrozen ? stablePart : part;
}
