import type {Icon, Product} from '#/api/types/home';
import {customColors} from '#/theme/theme';

/**
 * The data that a card shows. A product has a `title`, and a category or menu has a `name`. An item that is
 * still loading has `isPlaceHolder`.
 */
export interface CardItem extends Partial<Omit<Product, 'uuid' | 'icon'>> {
  uuid: string;
  name?: string | null;
  icon?: Icon | null;
  isPlaceHolder?: true;
}

/** The title of the product that stands for all unlisted shops. Cards show its `merchantName` instead. */
export const OTHER_MERCHANT = 'Other';

export const labelOf = ({merchantName, name, title}: CardItem): string =>
  (title === OTHER_MERCHANT && merchantName) || title || name || '';

export const getIsPlaceholder = (card: CardItem): boolean => 'isPlaceHolder' in card;

/**
 * Returns the colour behind the icon. If the back end sends none, the colour is grey, so that the card is
 * visible.
 */
export const tileColorOf = (card: CardItem): string | undefined =>
  getIsPlaceholder(card) ? undefined : card.icon?.backgroundColorHex || customColors.tavuLightGray;
