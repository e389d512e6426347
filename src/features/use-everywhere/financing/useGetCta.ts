import {useSelector} from 'react-redux';
import type {ServerAction} from '#/api/types/serverAction';
import type {RootState} from '#/core/state';
import {useIsChanged} from '#/core/useIsStale';

type Cta = ServerAction | null | undefined;

export const isFinancingAction = (cta: Cta): boolean => cta?.type === 'FINANCE_USE_EVERYWHERE_TXN';

/**
 * Returns a function that takes the button of a purchase. It returns undefined if the button offers to
 * finance a purchase that is already financed. Otherwise, it returns the button.
 */
export function useGetCta() {
  const financed = useSelector(({useEverywhere}: RootState) => useEverywhere.financedPurchases);
  const arePurchasesChanged = useIsChanged('purchases');
  return (cta: Cta): Cta =>
    arePurchasesChanged && isFinancingAction(cta) && financed.includes(cta?.payload ?? '')
      ? undefined
      : cta;
}
