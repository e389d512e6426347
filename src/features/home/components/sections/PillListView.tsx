import {Grid} from '#/components/cards/Grid';
import type {CardItem} from '#/components/products/cardItem';
import {CardPill} from './CardPill';
import type {LayoutProps} from './layout';

/** Wide cards without icons, two in a row. */
export function PillListView<Item extends CardItem>({cardItems, onCardClick}: LayoutProps<Item>) {
  return (
    <Grid addHomeScreenPadding>
      {cardItems.map(card => (
        <CardPill card={card} key={card.uuid} onCardPress={onCardClick} />
      ))}
    </Grid>
  );
}
