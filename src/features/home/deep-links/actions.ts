import {createAction} from '@reduxjs/toolkit';
import type {AppSectionNumber} from '#/api/types/home';
import type {LinkParameters} from '#/platform/attribution';

interface ProductGroupLink {
  productGroupUuid: string;
  /** The page to open in the merchant's online shop. */
  productUrl?: string;
}

export interface ScreenLink {
  screenName: string;
  /** All parameters of the link. */
  extraParams: LinkParameters;
}

export type DeepLinkParameters =
  | ProductGroupLink
  | ScreenLink
  | {marketplaceCategoryId: string}
  | {sectionNumber: AppSectionNumber};

/** Stores a link's destination until it can be opened. */
export const setDeepLinkParameters = createAction<DeepLinkParameters | null>(
  'deeplinks/SET_DEEPLINK_PARAMETERS',
);
/** Sets the flag that is true while a link is being opened. */
export const setIsAwaitingNetworkRequest = createAction<boolean>(
  'deeplinks/SET_IS_AWAITING_NETWORK_REQUEST',
);

/** Opens a link's destination. Dispatched by the home screen, once the user has signed in. */
export const openDeepLink = createAction<DeepLinkParameters>('deeplinks/OPEN');
export const goToDeeplinkScreen = createAction<ScreenLink>('deeplinks/GO_TO_DEEPLINK_SCREEN');
export const goToDeeplinkProductGroup = createAction<ProductGroupLink>(
  'deeplinks/GO_TO_DEEPLINK_PRODUCT_GROUP',
);
export const goToDeeplinkSection = createAction<AppSectionNumber>(
  'deeplinks/GO_TO_DEEPLINK_SECTION',
);
/** Dispatched when the user closes an in-app notification. The payload is its `uuid`. */
export const dismissInAppNotificaiton = createAction<string>(
  'deeplinks/DISMISS_IN_APP_NOTIFICAITON',
);
