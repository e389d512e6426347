import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  APP_RATING,
  HOME_APP_SECTIONS_STRUCTURE,
  IN_STORE_APP_SECTIONS_STRUCTURE,
  INBOX,
  makeUrlId,
  SEARCH,
  urlOf,
} from '#/api/endpoints';
import {
  appSection,
  inbox,
  product,
  searchResponse,
  sectionsStructure,
} from '#/api/responseDefaults';
import type {AppSectionNumber, SearchRequest} from '#/api/types/home';

export const getAppSectionsStructure = () =>
  withDefaults(
    sectionsStructure,
    shortTimeout.get(HOME_APP_SECTIONS_STRUCTURE, undefined, 'GET_APP_SECTIONS_STRUCTURE'),
  );

export const getInStoreAppSectionsStructure = () =>
  withDefaults(
    sectionsStructure,
    shortTimeout.get(
      IN_STORE_APP_SECTIONS_STRUCTURE,
      undefined,
      'GET_IN_PERSON_APP_SECTIONS_STRUCTURE',
    ),
  );

/**
 * Fetches a section of the home screen. The timeout is long by default, because all sections load at the same
 * time and share a slow connection.
 */
export const getAppSection = (
  number: AppSectionNumber,
  {get}: typeof shortTimeout = TavuApiClient,
) =>
  withDefaults(
    appSection,
    get(makeUrlId('v2/app/home/section', number), undefined, 'GET_APP_SECTION'),
  );

export const getInStoreAppSection = (number: AppSectionNumber) =>
  withDefaults(
    appSection,
    shortTimeout.get(
      makeUrlId('v2/app/home/section', number),
      undefined,
      'GET_IN_STORE_APP_SECTION',
    ),
  );

export const getProductGroup = (productGroupUuid: string) =>
  withDefaults(product, shortTimeout.get(makeUrlId('v2/app/home/product', productGroupUuid)));

export const saveRecentlyVisitedProduct = (productUuid: string) =>
  TavuApiClient.post(urlOf`v2/app/${productUuid}/recently-visited`);

export const getInbox = () =>
  withDefaults(inbox, shortTimeout.get(INBOX, undefined, 'GET_INBOX_REQUEST'));

export const dismissInAppNotification = (notificationUuid: string) =>
  TavuApiClient.put(urlOf`v2/app/notification/${notificationUuid}/dismiss`);

export const hideAppRating = () => TavuApiClient.post(APP_RATING);

export const performSearch = (request: SearchRequest) =>
  withDefaults(searchResponse, TavuApiClient.post(SEARCH, request));
