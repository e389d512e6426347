import {maybeGetHeaderWithName, type Route, route} from '#/components/headers/screenOptions';
import {CustomizeAppScreen} from '../themes/CustomizeAppScreen';
import {AccountCreditLimit} from './screens/AccountCreditLimit';

declare module '#/core/navigation' {
  interface RouteParams {
    AccountCreditLimit: undefined;
    CustomizeApp: undefined;
  }
}

export const creditLimitRoutes: Route[] = [
  {
    name: 'AccountCreditLimit',
    getComponent: () => AccountCreditLimit,
    // The title is the same in every language.
    options: maybeGetHeaderWithName('Your tavu credit'),
  },
  route('CustomizeApp', () => CustomizeAppScreen, 'customize_app'),
];
