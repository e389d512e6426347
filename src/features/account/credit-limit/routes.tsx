import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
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
    // The same in every language.
    options: maybeGetHeaderWithName('Your tavu credit'),
  },
  {
    name: 'CustomizeApp',
    getComponent: () => CustomizeAppScreen,
    options: maybeGetHeaderWithName(translate('customize_app')),
  },
];
