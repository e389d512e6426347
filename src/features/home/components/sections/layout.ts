import type {CardItem} from '#/components/products/cardItem';

/** The props of every section layout. `onCardClick` is also called for disabled cards. */
export type LayoutProps<Item extends CardItem = CardItem> = {
  cardItems: Item[];
  onCardClick: (item: Item) => void;
};
