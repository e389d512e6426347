import type {AppSectionNumber} from '#/api/types/home';
import type {LinkParameters} from '#/platform/attribution';
import type {DeepLinkParameters} from './actions';

/** The text that a link carries, or the empty one. */
export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/**
 * Where a link leads, by the first rule that its parameters meet, or nothing. Anybody can write a
 * link: what isn't of the right form is left out.
 */
export function readLink(parameters: LinkParameters): DeepLinkParameters | null {
  const {marketplaceCategoryId, productGroupUuid, productLink, screenName, sectionNumber} =
    parameters;
  if (productGroupUuid !== undefined || productLink !== undefined) {
    const uuid = textOf(productGroupUuid);
    return uuid ? {productGroupUuid: uuid, productUrl: textOf(productLink) || undefined} : null;
  }
  if (screenName !== undefined) {
    return {screenName: textOf(screenName), extraParams: parameters};
  }
  if (marketplaceCategoryId !== undefined) {
    return {marketplaceCategoryId: String(marketplaceCategoryId)};
  }
  const number = String(sectionNumber ?? '');
  return /^\d{1,4}$/.test(number) ? {sectionNumber: number as AppSectionNumber} : null;
}
