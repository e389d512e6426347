import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
import {LateFeeProtectionScreen} from './LateFeeProtectionScreen';
import {SetLateFeeProtectionCardScreen} from './SetLateFeeProtectionCardScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    LateFeeProtection: undefined;
    SetLateFeeProtectionCard: undefined;
  }
}

const options = maybeGetHeaderWithName(translate('account_late_fee_protection'));

export const lateFeeProtectionRoutes: Route[] = [
  {name: 'LateFeeProtection', getComponent: () => LateFeeProtectionScreen, options},
  {name: 'SetLateFeeProtectionCard', getComponent: () => SetLateFeeProtectionCardScreen, options},
];
