import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';

declare module '#/core/navigation' {
  interface RouteParams {
    AccountLimit: undefined;
    BlockingAccountLimit: undefined;
  }
}

export const getAccountLimitRoutes = (): Route[] => [
  {
    name: 'AccountLimit',
    getComponent: () => require('./AccountLimitScreen').AccountLimitScreen,
    options: maybeGetHeaderWithName(translate('kyc_account_limit')),
  },
  {
    name: 'BlockingAccountLimit',
    getComponent: () => require('./BlockingAccountLimitScreen').BlockingAccountLimitScreen,
    options: maybeGetHeaderWithName(),
  },
];
