import type {CardItem} from '#/components/products/cardItem';

/** What every layout of a section gets. A card that is disabled reports its press as well. */
export type LayoutProps<Item extends CardItem = CardItem> = {
  cardItems: Item[];
  onCardClick: (item: Item) => void;
};
