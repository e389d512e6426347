import {maybeGetHeaderWithName, type Route, titled} from '#/components/headers/screenOptions';
import {CreateLoanScreen} from './screens/CreateLoanScreen';
import {SubscribeScreen} from './screens/SubscribeScreen';
import {VipPlusSettingsScreen} from './screens/VipPlusSettingsScreen';
import {VipPlusSuccessScreen} from './screens/VipPlusSuccessScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    VipPlusSubscribe: undefined;
    VipPlusCreateLoan: undefined;
    VipPlusSuccess: undefined;
    VipPlusSettings: undefined;
  }
}

export const vipPlusRoutes: Route[] = [
  {
    name: 'VipPlusSubscribe',
    getComponent: () => SubscribeScreen,
    options: maybeGetHeaderWithName(),
  },
  titled('VipPlusCreateLoan', 'vip_plus_create_loan_header', () => CreateLoanScreen),
  {
    name: 'VipPlusSuccess',
    getComponent: () => VipPlusSuccessScreen,
    options: maybeGetHeaderWithName(),
  },
  titled('VipPlusSettings', 'account_settings_vip_plus', () => VipPlusSettingsScreen),
];
