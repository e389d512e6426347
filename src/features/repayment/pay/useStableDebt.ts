import {useState} from 'react';
import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';

/** Selects a part of the debt. The result doesn't change while a card payment is pending. */
export function useStableDebt<Part>(select: (repayment: RootState['repayment']) => Part): Part {
  const part = useSelector(({repayment}: RootState) => select(repayment));
  const isPaying = useSelector(({repayment}: RootState) => repayment.isAwaitingNetworkRequest);
  const [stablePart, setStablePart] = useState(part);
  const isFrozen = isPaying && stablePart;
  if (!isFrozen && stablePart !== part) {
    setStablePart(part);
  }
  return isFrozen ? stablePart : part;
}
