import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
import {AccountLimitScreen} from './AccountLimitScreen';
import {BlockingAccountLimitScreen} from './BlockingAccountLimitScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    AccountLimit: undefined;
    BlockingAccountLimit: undefined;
  }
}

export const accountLimitRoutes: Route[] = [
  {
    name: 'AccountLimit',
    getComponent: () => AccountLimitScreen,
    options: maybeGetHeaderWithName(translate('kyc_account_limit')),
  },
  {name: 'BlockingAccountLimit', getComponent: () => BlockingAccountLimitScreen},
];
