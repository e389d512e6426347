import {createContext, type ReactNode, useContext, useState} from 'react';
import {useHasRoute} from '#/core/navigation';
import type {CardItem} from './cardItem';

const LeadsSomewhere = createContext<(card: CardItem) => boolean>(() => true);

/** Within it, only cards that lead to one of the app's screens can be pressed. */
export function CardDestinations({children}: {children: ReactNode}) {
  const hasMenus = useHasRoute('BillPaymentMenu');
  const hasBills = useHasRoute('BillPayment');
  const hasMerchants = useHasRoute('MerchantIntegration');
  const hasMarketplace = useHasRoute('MarketplaceProductPage');

  const [leadsSomewhere] = useState(() => (card: CardItem) => {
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
  return <LeadsSomewhere value={leadsSomewhere}>{children}</LeadsSomewhere>;
}

export const useHasDestination = (card: CardItem): boolean => useContext(LeadsSomewhere)(card);
