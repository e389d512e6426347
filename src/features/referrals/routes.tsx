import type {Route} from '#/components/headers/screenOptions';
import {contactRoutes} from './contacts/routes';
import {rewardRoutes} from './rewards/routes';

export const referralRoutes: Route[] = [...contactRoutes, ...rewardRoutes];
