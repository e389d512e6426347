import {getNotificationRoutes} from '#/app/notifications/routes';
import type {Route} from '#/components/headers/screenOptions';
import {homeRoutes} from '#/features/home/routes';
import {inStoreRoutes} from '#/features/in-store/routes';
import {locationEntryRoute} from '#/features/onboarding/routes';
import {getAccountLimitRoutes} from '#/session/account-limit/routes';
import {getTransactionBlockingRoutes} from '#/session/transaction-blocking/routes';

/** The routes above the tabs. Their titles are in the language of the device. */
export const getLoggedInRoutes = (): Route[] => [
  locationEntryRoute,
  ...homeRoutes,
  ...inStoreRoutes,
  ...getNotificationRoutes(),
  ...getAccountLimitRoutes(),
  ...getTransactionBlockingRoutes(),
];
