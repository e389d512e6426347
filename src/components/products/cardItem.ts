import type {Icon, Product} from '#/api/types/home';
import {customColors} from '#/theme/theme';

/**
 * What a card shows. A product has a `title`, a category or menu has a `name` instead, and an item
 * that is still loading has `isPlaceHolder`.
 */
export interface CardItem extends Partial<Omit<Product, 'uuid' | 'icon'>> {
  uuid: string;
  name?: string | null;
  icon?: Icon | null;
  isPlaceHolder?: true;
}

/** The merchant that stands for all others is found by this title, which is no name to be read. */
export const OTHER_MERCHANT = 'Other';

export const labelOf = ({merchantName, name, title}: CardItem): string =>
  (title === OTHER_MERCHANT && merchantName) || title || name || '';

export const getIsPlaceholder = (card: CardItem): boolean => 'isPlaceHolder' in card;

/** The colour behind the icon: grey where the back end names none, so that the card is seen. */
export const tileColorOf = (card: CardItem): string | undefined =>
  getIsPlaceholder(card) ? undefined : card.icon?.backgroundColorHex || customColors.tavuLightGray;
