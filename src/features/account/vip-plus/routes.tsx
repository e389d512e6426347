import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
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
  {
    name: 'VipPlusCreateLoan',
    getComponent: () => CreateLoanScreen,
    options: maybeGetHeaderWithName(translate('vip_plus_create_loan_header')),
  },
  {
    name: 'VipPlusSuccess',
    getComponent: () => VipPlusSuccessScreen,
    options: maybeGetHeaderWithName(),
  },
  {
    name: 'VipPlusSettings',
    getComponent: () => VipPlusSettingsScreen,
    options: maybeGetHeaderWithName(translate('account_settings_vip_plus')),
  },
];
