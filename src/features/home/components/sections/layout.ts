import type {CardItem} from '#/components/products/cardItem';

/**
 * The props of every component that lays out the cards of a section. `onCardClick` is also called for
 * disabled cards.
 */
export type LayoutProps<Item extends CardItem = CardItem> = {
  cardItems: Item[];
  onCardClick: (item: Item) => void;
};
