import {useMemo} from 'react';
import type {DimensionValue} from 'react-native';
import {Grid} from '#/components/cards/Grid';
import type {CardItem} from '#/components/products/cardItem';
import {CardPill} from './CardPill';
import type {LayoutProps} from './layout';
import {Pager} from './Pager';

type CardSnapCarouselProps<Item extends CardItem> = LayoutProps<Item> & {
  /** The number of cards per page, side by side. By default a page has four cards, in two rows. */
  splits?: number;
  autoplay?: boolean;
  tallBanner?: boolean;
};

const DEFAULT_PAGE_SIZE = 4;

function splitIntoPages<Item>(items: Item[], pageSize: number): Item[][] {
  const pages: Item[][] = [];
  for (let start = 0; start < items.length; start += pageSize) {
    pages.push(items.slice(start, start + pageSize));
  }
  return pages;
}

/** Wide cards on pages that the user swipes through. */
export function CardSnapCarousel<Item extends CardItem>({
  cardItems,
  onCardClick,
  splits,
  autoplay,
  tallBanner,
}: CardSnapCarouselProps<Item>) {
  const pages = useMemo(
    () => splitIntoPages(cardItems, splits ?? DEFAULT_PAGE_SIZE),
    [cardItems, splits],
  );
  const cardWidth: DimensionValue = splits ? `${100 / splits}%` : '50%';
  return (
    <Pager
      autoplay={autoplay}
      pages={pages.map(cards => (
        <Grid addHomeScreenHeight={tallBanner} addHomeScreenPadding key={cards[0]?.uuid}>
          {cards.map(card => (
            <CardPill
              card={card}
              key={card.uuid}
              onCardPress={onCardClick}
              showIcon
              splits={cardWidth}
            />
          ))}
        </Grid>
      ))}
    />
  );
}
