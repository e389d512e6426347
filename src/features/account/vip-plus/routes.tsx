import {type Route, route} from '#/components/headers/screenOptions';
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
  route('VipPlusSubscribe', () => SubscribeScreen),
  route('VipPlusCreateLoan', () => CreateLoanScreen, 'vip_plus_create_loan_header'),
  route('VipPlusSuccess', () => VipPlusSuccessScreen),
  route('VipPlusSettings', () => VipPlusSettingsScreen, 'account_settings_vip_plus'),
];
