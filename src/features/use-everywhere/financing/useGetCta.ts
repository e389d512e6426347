import {useSelector} from 'react-redux';
import type {ServerAction} from '#/api/types/serverAction';
import type {RootState} from '#/core/state';
import {useIsChanged} from '#/core/useIsStale';

type Cta = ServerAction | null | undefined;

export const isToFinance = (cta: Cta): boolean => cta?.type === 'FINANCE_USE_EVERYWHERE_TXN';

/** Gives a purchase's button, unless it is to finance one that was financed since. */
export function useGetCta() {
  const financed = useSelector(({useEverywhere}: RootState) => useEverywhere.financedPurchases);
  const isUnaware = useIsChanged('purchases');
  return (cta: Cta): Cta =>
    isUnaware && isToFinance(cta) && financed.includes(cta?.payload ?? '') ? undefined : cta;
}
