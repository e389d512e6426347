import {useState} from 'react';
import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';

/** Selects a part of the debt. Once loaded, the result doesn't change while the form is open. */
export function useStableDebt<Part>(select: (state: RootState) => Part): Part {
  const part = useSelector(select);
  const [stablePart, setStablePart] = useState(part);
  if (!stablePart && stablePart !== part) {
    setStablePart(part);
  }
  return stablePart;
}
