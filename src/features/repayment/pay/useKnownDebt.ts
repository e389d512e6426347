import {useState} from 'react';
import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';

/** A part of what is owed. While a card is charged it stays as the person knows it. */
export function useKnownDebt<Part>(select: (repayment: RootState['repayment']) => Part): Part {
  const part = useSelector(({repayment}: RootState) => select(repayment));
  const isPaying = useSelector(({repayment}: RootState) => repayment.isAwaitingNetworkRequest);
  const [known, setKnown] = useState(part);
  const isHeld = isPaying && known;
  if (!isHeld && known !== part) {
    setKnown(part);
  }
  return isHeld ? known : part;
}
