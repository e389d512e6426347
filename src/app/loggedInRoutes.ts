import {notificationRoutes} from '#/app/notifications/routes';
import type {Route} from '#/components/headers/screenOptions';
import {homeRoutes} from '#/features/home/routes';
import {inStoreRoutes} from '#/features/in-store/routes';
import {locationEntryRoute} from '#/features/onboarding/routes';
import {accountLimitRoutes} from '#/session/account-limit/routes';
import {transactionBlockingRoutes} from '#/session/transaction-blocking/routes';

/** The routes above the tabs. */
export const loggedInRoutes: Route[] = [
  locationEntryRoute,
  ...homeRoutes,
  ...inStoreRoutes,
  ...notificationRoutes,
  ...accountLimitRoutes,
  ...transactionBlockingRoutes,
];
