import {maybeGetHeaderWithName, type Route, route} from '#/components/headers/screenOptions';
import {PaymentDetailsScreen} from './PaymentDetailsScreen';
import {SeeMorePaymentsScreen} from './SeeMorePaymentsScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    Repayment: undefined;
    PaymentDetails: undefined;
    SeeMorePayments: {isUpcomingPayments: boolean; title: string};
  }
}

/** The screens that the payments tab opens. The tab itself is not in this list. */
export const tabRoutes: Route[] = [
  route('PaymentDetails', () => PaymentDetailsScreen, 'repayment_payment_details'),
  {
    name: 'SeeMorePayments',
    getComponent: () => SeeMorePaymentsScreen,
    options: properties => maybeGetHeaderWithName(undefined, properties),
  },
];
