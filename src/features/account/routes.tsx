import type {Route} from '#/components/headers/screenOptions';
import {addressRoutes} from '#/features/addresses/routes';
import {creditLimitRoutes} from './credit-limit/routes';
import {legalRoutes} from './legal/routes';
import {questRoutes} from './quest/routes';
import {settingsRoutes} from './settings/routes';
import {vipPlusRoutes} from './vip-plus/routes';

declare module '#/core/navigation' {
  interface RouteParams {
    /** The account tab. It belongs to the navigator of the tabs, so `accountRoutes` doesn't contain it. */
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
