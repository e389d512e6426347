import {Grid} from '#/components/cards/Grid';
import type {CardItem} from '#/components/products/cardItem';
import {CollectionCard} from './CollectionCard';
import type {LayoutProps} from './layout';

/** Large square cards, two in a row. */
export function CardSection<Item extends CardItem>({cardItems, onCardClick}: LayoutProps<Item>) {
  return (
    <Grid>
      {cardItems.map(card => (
        <CollectionCard card={card} key={card.uuid} onClick={onCardClick} />
      ))}
    </Grid>
  );
}
