import {useState} from 'react';
import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';

/** Selects a part of the latest debt. Once loaded, the result doesn't change while a card payment is pending. */
export function useStableDebt<Part>(select: (state: RootState) => Part): Part {
  const part = useSelector(select);
  const isPaying = useSelector(({repayment}: RootState) => repayment.isAwaitingNetworkRequest);
  const [shownPart, setShownPart] = useState(part);
  const nextPart = (isPaying && shownPart) || part;
  if (nextPart !== shownPart) {
    setShownPart(nextPart);
  }
  return nextPart;
}
