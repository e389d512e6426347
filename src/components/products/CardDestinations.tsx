import {createContext, type ReactNode, useContext, useState} from 'react';
import {useHasRoute} from '#/core/navigation';
import type {CardItem} from './cardItem';

const HasDestination = createContext<(card: CardItem) => boolean>(() => true);

/** Disables the cards inside it that open a screen which the app doesn't have. */
export function CardDestinations({children}: {children: ReactNode}) {
  const hasMenus = useHasRoute('BillPaymentMenu');
  const hasBills = useHasRoute('BillPayment');
  const hasMerchants = useHasRoute('MerchantIntegration');
  const hasMarketplace = useHasRoute('MarketplaceProductPage');

  const [hasDestination] = useState(() => (card: CardItem) => {
    if ('productUuids' in card) {
      return true;
    }
    if ('productCategoryUuids' in card) {
      return hasMenus;
    }
    if (!card.url) {
      return hasBills;
    }
    return card.isMarketplace ? hasMarketplace : hasMerchants;
  });
  return <HasDestination value={hasDestination}>{children}</HasDestination>;
}

export const useHasDestination = (card: CardItem): boolean => useContext(HasDestination)(card);
