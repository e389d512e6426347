import {useSelector} from 'react-redux';
import type {ServerAction} from '#/components/serverActions';
import type {RootState} from '#/core/state';
import {useIsOld} from '#/core/useIsOld';
import {getIsInDoubt} from '#/credit/under-way/selectors';
import {purchaseLoans} from './purchaseLoans';

type Cta = ServerAction | null | undefined;

export const isToFinance = (cta: Cta): boolean => cta?.type === 'FINANCE_USE_EVERYWHERE_TXN';

/** Whether purchases can be financed. If not, one that looks as if it could may be so already. */
export const useMayFinance = (): boolean =>
  useSelector((state: RootState) => !getIsInDoubt(state, purchaseLoans.name));

/** Gives a purchase's button, unless it is to finance one that was financed since. */
export function useGetCta() {
  const financed = useSelector(({useEverywhere}: RootState) => useEverywhere.financedPurchases);
  const isUnaware = useIsOld('purchases');
  return (cta: Cta): Cta =>
    isUnaware && isToFinance(cta) && financed.includes(cta?.payload ?? '') ? undefined : cta;
}
