import {notificationRoutes} from '#/app/notifications/routes';
import type {Route} from '#/components/headers/screenOptions';
import {accountRoutes} from '#/features/account/routes';
import {billPayHubRoutes} from '#/features/bill-pay/hub/routes';
import {billPayRoutes} from '#/features/bill-pay/routes';
import {homeRoutes} from '#/features/home/routes';
import {inStoreRoutes} from '#/features/in-store/routes';
import {marketplaceRoutes} from '#/features/marketplace/routes';
import {identityVerificationRoutes} from '#/features/onboarding/identity-verification/routes';
import {locationEntryRoute} from '#/features/onboarding/routes';
import {referralRoutes} from '#/features/referrals/routes';
import {repaymentRoutes} from '#/features/repayment/routes';
import {useEverywhereRoutes} from '#/features/use-everywhere/routes';
import {accountLimitRoutes} from '#/session/account-limit/routes';
import {transactionBlockingRoutes} from '#/session/transaction-blocking/routes';

/** The screens that open on top of the tabs. */
export const loggedInRoutes: Route[] = [
  locationEntryRoute,
  ...homeRoutes,
  ...inStoreRoutes,
  ...notificationRoutes,
  ...accountRoutes,
  ...referralRoutes,
  ...repaymentRoutes,
  ...billPayRoutes,
  ...billPayHubRoutes,
  ...marketplaceRoutes,
  ...useEverywhereRoutes,
  ...identityVerificationRoutes,
  ...accountLimitRoutes,
  ...transactionBlockingRoutes,
];
