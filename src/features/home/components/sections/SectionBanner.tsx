import type {CardItem} from '#/components/products/cardItem';
import {CardSnapCarousel} from './CardSnapCarousel';
import type {LayoutProps} from './layout';

/** Full-width cards that change automatically. */
export function SectionBanner<Item extends CardItem>(props: LayoutProps<Item>) {
  return <CardSnapCarousel {...props} autoplay splits={1} tallBanner />;
}
