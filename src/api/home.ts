import {appSection, inbox, product, searchAnswer, sectionsStructure} from '#/api/blanks';
import {soon, TavuApiClient} from '#/api/client';
import {
  APP_RATING,
  HOME_APP_SECTIONS_STRUCTURE,
  IN_STORE_APP_SECTIONS_STRUCTURE,
  INBOX,
  makeUrlId,
  SEARCH,
  urlOf,
} from '#/api/endpoints';
import {withBlank} from '#/api/fillIn';
import type {
  AppSectionNumber,
  AppSectionResponse,
  AppSectionsStructureAnswer,
  InboxAnswer,
  Product,
  SearchAnswer,
  SearchRequest,
} from '#/api/types/home';

export const getAppSectionsStructure = () =>
  withBlank(
    sectionsStructure,
    TavuApiClient.get<AppSectionsStructureAnswer>(
      HOME_APP_SECTIONS_STRUCTURE,
      undefined,
      'GET_APP_SECTIONS_STRUCTURE',
      soon,
    ),
  );

export const getInStoreAppSectionsStructure = () =>
  withBlank(
    sectionsStructure,
    TavuApiClient.get<AppSectionsStructureAnswer>(
      IN_STORE_APP_SECTIONS_STRUCTURE,
      undefined,
      'GET_IN_PERSON_APP_SECTIONS_STRUCTURE',
      soon,
    ),
  );

/** Behind a slow line the sections share it, and each may take its time. */
export const getAppSection = (number: AppSectionNumber, limit?: typeof soon) =>
  withBlank(
    appSection,
    TavuApiClient.get<AppSectionResponse>(
      makeUrlId('v2/app/home/section', number),
      undefined,
      'GET_APP_SECTION',
      limit,
    ),
  );

export const getInStoreAppSection = (number: AppSectionNumber) =>
  withBlank(
    appSection,
    TavuApiClient.get<AppSectionResponse>(
      makeUrlId('v2/app/home/section', number),
      undefined,
      'GET_IN_STORE_APP_SECTION',
    ),
  );

export const getProductGroup = (productGroupUuid: string) =>
  withBlank(
    product,
    TavuApiClient.get<Product>(
      makeUrlId('v2/app/home/product', productGroupUuid),
      undefined,
      undefined,
      soon,
    ),
  );

export const saveRecentlyVisitedProduct = (productUuid: string) =>
  TavuApiClient.post(urlOf`v2/app/${productUuid}/recently-visited`);

export const getInbox = () =>
  withBlank(inbox, TavuApiClient.get<InboxAnswer>(INBOX, undefined, 'GET_INBOX_REQUEST'));

export const dismissInAppNotification = (notificationUuid: string) =>
  TavuApiClient.put(urlOf`v2/app/notification/${notificationUuid}/dismiss`);

export const hideAppRating = () => TavuApiClient.post(APP_RATING);

export const performSearch = (request: SearchRequest) =>
  withBlank(searchAnswer, TavuApiClient.post<SearchAnswer>(SEARCH, request));
