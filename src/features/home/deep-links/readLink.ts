import type {AppSectionNumber} from '#/api/types/home';
import type {LinkParameters} from '#/platform/attribution';
import type {DeepLinkParameters} from './actions';

const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;

export const isUuid = (value: unknown): value is string =>
  typeof value === 'string' && UUID.test(value);

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/**
 * Where a link leads, by the first rule that its parameters meet, or nothing. Anybody can write a
 * link: what isn't of the right form is left out.
 */
export function readLink(parameters: LinkParameters): DeepLinkParameters | null {
  const {marketplaceCategoryId, productGroupUuid, productLink, screenName, sectionNumber} =
    parameters;
  if (productGroupUuid !== undefined || productLink !== undefined) {
    return isUuid(productGroupUuid)
      ? {productGroupUuid, productUrl: textOf(productLink) || undefined}
      : null;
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
