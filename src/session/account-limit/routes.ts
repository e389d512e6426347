import {type Route, route} from '#/components/headers/screenOptions';
import {AccountLimitScreen} from './AccountLimitScreen';
import {BlockingAccountLimitScreen} from './BlockingAccountLimitScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    AccountLimit: undefined;
    BlockingAccountLimit: undefined;
  }
}

export const accountLimitRoutes: Route[] = [
  route('AccountLimit', () => AccountLimitScreen, 'kyc_account_limit'),
  {name: 'BlockingAccountLimit', getComponent: () => BlockingAccountLimitScreen},
];
