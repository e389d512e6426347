import {notificationRoutes} from '#/app/notifications/routes';
import type {Route} from '#/components/headers/screenOptions';
import {addressRoutes} from '#/features/account/addresses/routes';
import {billPayHubRoutes} from '#/features/bill-pay/hub/routes';
import {billPayRoutes} from '#/features/bill-pay/routes';
import {homeRoutes} from '#/features/home/routes';
import {inStoreRoutes} from '#/features/in-store/routes';
import {marketplaceRoutes} from '#/features/marketplace/routes';
import {locationEntryRoute} from '#/features/onboarding/routes';
import {repaymentRoutes} from '#/features/repayment/routes';
import {useEverywhereRoutes} from '#/features/use-everywhere/routes';
import {accountLimitRoutes} from '#/session/account-limit/routes';
import {transactionBlockingRoutes} from '#/session/transaction-blocking/routes';

/** The routes above the tabs. */
export const loggedInRoutes: Route[] = [
  locationEntryRoute,
  ...homeRoutes,
  ...inStoreRoutes,
  ...notificationRoutes,
  ...addressRoutes,
  ...repaymentRoutes,
  ...billPayRoutes,
  ...billPayHubRoutes,
  ...marketplaceRoutes,
  ...useEverywhereRoutes,
  ...accountLimitRoutes,
  ...transactionBlockingRoutes,
];
