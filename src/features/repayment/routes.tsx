import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
import {PaymentDetailsScreen} from './tab/PaymentDetailsScreen';
import {SeeMorePaymentsScreen} from './tab/SeeMorePaymentsScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    Repayment: undefined;
    PaymentDetails: undefined;
    SeeMorePayments: {isUpcomingPayments: boolean; title: string};
    LoanDetails: undefined;
    LoanContract: undefined;
    ChangeLoanCard: undefined;
    VirtualCardDetails: undefined;
    MakePaymentSingleOption: undefined;
    AddPaymentMethod: undefined;
    SpeiTransfer: undefined;
    SpeiTransferV2: undefined;
    RepaymentConfirmation: undefined;
    RepaymentConfirmationV2: undefined;
  }
}

export const repaymentRoutes: Route[] = [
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
