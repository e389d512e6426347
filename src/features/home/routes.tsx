import type {ComponentType} from 'react';
import {
  maybeGetHeaderWithName,
  type Route,
  type ScreenProperties,
} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';

declare module '#/core/navigation' {
  interface RouteParams {
    /** The tabs, and the first of them. `screen` names another tab. */
    Home: {screen?: string} | undefined;
    CategoryScreen: {title?: string} | undefined;
    Inbox: undefined;
    SecondarySection: {title?: string} | undefined;
    SearchV2: undefined;
  }
}

const titleFromParameters = (properties: ScreenProperties) =>
  maybeGetHeaderWithName(undefined, properties);

export const homeRoutes: Route[] = [
  {
    name: 'CategoryScreen',
    getComponent: () => require('./screens/CategoryScreen').CategoryScreen,
    options: titleFromParameters,
  },
  {
    name: 'Inbox',
    getComponent: () => require('./inbox/screens/InboxScreen').InboxScreen,
    options: () => maybeGetHeaderWithName(translate('payment_notifications')),
  },
  {
    name: 'SecondarySection',
    getComponent: () => require('./screens/SecondarySection').SecondarySection,
    options: titleFromParameters,
  },
  {
    name: 'SearchV2',
    getComponent: () => require('./search/SearchScreenV2').SearchScreenV2,
    options: maybeGetHeaderWithName(),
  },
];

/** What the first tab shows. */
export const getHomeScreen = (): ComponentType => require('./screens/HomeScreen').HomeScreen;
