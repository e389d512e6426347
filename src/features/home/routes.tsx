import type {ComponentType} from 'react';
import {
  maybeGetHeaderWithName,
  type Route,
  type ScreenProperties,
} from '#/components/screenOptions';

declare module '#/core/navigation' {
  interface RouteParams {
    /** The tabs, and the first of them. `screen` names another tab. */
    Home: {screen?: string} | undefined;
    CategoryScreen: {title?: string} | undefined;
    SecondarySection: {title?: string} | undefined;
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
    name: 'SecondarySection',
    getComponent: () => require('./screens/SecondarySection').SecondarySection,
    options: titleFromParameters,
  },
];

/** What the first tab shows. */
export const getHomeScreen = (): ComponentType => require('./screens/HomeScreen').HomeScreen;
