import type {Route} from '#/components/headers/screenOptions';
import {directLoanRoutes} from './direct-loan/routes';
import {lateFeeProtectionRoutes} from './late-fee-protection/routes';
import {loanRoutes} from './loan/routes';
import {payRoutes} from './pay/routes';
import {refinancingRoutes} from './refinancing/routes';
import {tabRoutes} from './tab/routes';

export const repaymentRoutes: Route[] = [
  ...loanRoutes,
  ...tabRoutes,
  ...payRoutes,
  ...directLoanRoutes,
  ...lateFeeProtectionRoutes,
  ...refinancingRoutes,
];
