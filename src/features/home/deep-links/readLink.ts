import type {AppSectionNumber} from '#/api/types/home';
import type {LinkParameters} from '#/platform/attribution';
import type {DeepLinkParameters} from './actions';

/** Returns the value if it is a string, or else an empty string. */
export const readText = (value: unknown): string => (typeof value === 'string' ? value : '');

/**
 * Returns the destination of a link, or null if it has none. Parameters of the wrong type are ignored,
 * because anyone can write a link.
 */
export function readLink(parameters: LinkParameters): DeepLinkParameters | null {
  const {marketplaceCategoryId, productGroupUuid, productLink, screenName, sectionNumber} =
    parameters;
  if (productGroupUuid !== undefined || productLink !== undefined) {
    const uuid = readText(productGroupUuid);
    return uuid ? {productGroupUuid: uuid, productUrl: readText(productLink) || undefined} : null;
  }
  if (screenName !== undefined) {
    return {screenName: readText(screenName), extraParams: parameters};
  }
  if (marketplaceCategoryId !== undefined) {
    return {marketplaceCategoryId: String(marketplaceCategoryId)};
  }
  const number = String(sectionNumber ?? '');
  return /^\d{1,4}$/.test(number) ? {sectionNumber: number as AppSectionNumber} : null;
}
