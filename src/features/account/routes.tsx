import type {Route} from '#/components/headers/screenOptions';
import {addressRoutes} from '#/features/addresses/routes';
import {creditLimitRoutes} from './credit-limit/routes';
import {legalRoutes} from './legal/routes';
import {questRoutes} from './quest/routes';
import {settingsRoutes} from './settings/routes';
import {vipPlusRoutes} from './vip-plus/routes';

declare module '#/core/navigation' {
  interface RouteParams {
    /** A tab of the home screen, not a route above the tabs. */
    Account: undefined;
  }
}

export const accountRoutes: Route[] = [
  ...settingsRoutes,
  ...creditLimitRoutes,
  ...questRoutes,
  ...vipPlusRoutes,
  ...legalRoutes,
  ...addressRoutes,
];
