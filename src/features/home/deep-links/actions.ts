import {createAction} from '@reduxjs/toolkit';
import type {AppSectionNumber} from '#/api/types/home';
import type {LinkParameters} from '#/platform/attribution';

export interface ProductGroupLink {
  productGroupUuid: string;
  /** The page of the merchant's shop to begin with. */
  productUrl?: string;
}

export interface ScreenLink {
  screenName: string;
  /** All that the link carried. */
  extraParams: LinkParameters;
}

/** Where an opened link leads. */
export type DeepLinkParameters =
  | ProductGroupLink
  | ScreenLink
  | {marketplaceCategoryId: string}
  | {sectionNumber: AppSectionNumber};

/** Keeps the place that a link leads to until it can be opened. */
export const setDeepLinkParameters = createAction<DeepLinkParameters | null>(
  'deeplinks/SET_DEEPLINK_PARAMETERS',
);
/** A link is being opened. */
export const setIsAwaitingNetworkRequest = createAction<boolean>(
  'deeplinks/SET_IS_AWAITING_NETWORK_REQUEST',
);

/** Opens the place that a link leads to, now that the user is signed in. */
export const openDeepLink = createAction<DeepLinkParameters>('deeplinks/OPEN');
export const goToDeeplinkScreen = createAction<ScreenLink>('deeplinks/GO_TO_DEEPLINK_SCREEN');
export const goToDeeplinkProductGroup = createAction<ProductGroupLink>(
  'deeplinks/GO_TO_DEEPLINK_PRODUCT_GROUP',
);
export const goToDeeplinkSection = createAction<AppSectionNumber>(
  'deeplinks/GO_TO_DEEPLINK_SECTION',
);
/** The person has closed a notice. The payload is its `uuid`. */
export const dismissInAppNotificaiton = createAction<string>(
  'deeplinks/DISMISS_IN_APP_NOTIFICAITON',
);
