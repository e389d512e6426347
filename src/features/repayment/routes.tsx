import type {Route} from '#/components/headers/screenOptions';
import {loanRoutes} from './loan/routes';
import {payRoutes} from './pay/routes';
import {tabRoutes} from './tab/routes';

export const repaymentRoutes: Route[] = [...loanRoutes, ...tabRoutes, ...payRoutes];
