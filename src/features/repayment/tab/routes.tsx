import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
import {PaymentDetailsScreen} from './PaymentDetailsScreen';
import {SeeMorePaymentsScreen} from './SeeMorePaymentsScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    Repayment: undefined;
    PaymentDetails: undefined;
    SeeMorePayments: {isUpcomingPayments: boolean; title: string};
  }
}

/** What the payments tab, which is no route above the tabs itself, leads to. */
export const tabRoutes: Route[] = [
  {
    name: 'PaymentDetails',
    getComponent: () => PaymentDetailsScreen,
    options: maybeGetHeaderWithName(translate('repayment_payment_details')),
  },
  {
    name: 'SeeMorePayments',
    getComponent: () => SeeMorePaymentsScreen,
    options: properties => maybeGetHeaderWithName(undefined, properties),
  },
];
