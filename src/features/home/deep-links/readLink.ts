import type {AppSectionNumber} from '#/api/types/home';
import type {LinkParameters} from '#/platform/attribution';
import type {DeepLinkParameters} from './actions';

/** The text that a link carries, or the empty one. */
export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/**
 * Where a link leads, or null. The first rule that matches wins. Anyone can write a link, so
 * parameters of the wrong type are ignored.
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
