import {maybeGetHeaderWithName, type Route, route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {translate} from '#/localisation/i18n';
import {BillPayHubAddBillerScreen} from './screens/BillPayHubAddBillerScreen';
import {BillPayHubAvailableBillersScreen} from './screens/BillPayHubAvailableBillersScreen';
import {BillPayHubDetailsScreen} from './screens/BillPayHubDetailsScreen';
import {BillPayHubScreen} from './screens/BillPayHubScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    BillPayHub: undefined;
    BillPayHubAvailableProducts: undefined;
    BillPayHubAddBiller: undefined;
    BillPayHubDetails: {title?: string} | undefined;
  }
}

export const billPayHubRoutes: Route[] = [
  route('BillPayHub', () => BillPayHubScreen, 'bill_pay_hub_screen_title'),
  route(
    'BillPayHubAvailableProducts',
    () => BillPayHubAvailableBillersScreen,
    'bill_pay_hub_available_billers_screen',
  ),
  laterStep({
    name: 'BillPayHubAddBiller',
    getComponent: () => BillPayHubAddBillerScreen,
    options: maybeGetHeaderWithName(translate('bill_pay_hub_available_billers_screen')),
  }),
  laterStep({
    name: 'BillPayHubDetails',
    getComponent: () => BillPayHubDetailsScreen,
    options: properties => maybeGetHeaderWithName(undefined, properties),
  }),
];
