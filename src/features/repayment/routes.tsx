import type {Route} from '#/components/headers/screenOptions';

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

export const repaymentRoutes: Route[] = [];
