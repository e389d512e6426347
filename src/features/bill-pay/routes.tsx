import type {BillerInputType} from '#/api/types/home';
import type {ConfirmationReference} from '#/api/types/loanOffer';
import {maybeGetHeaderWithName, type Route, route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import type {LoanTerms} from '#/credit/LoanReceiptScreen';
import {BillPaymentScreenV2} from './payment/BillPaymentScreenV2';
import {BillPaymentConfirmed} from './screens/BillPaymentConfirmed';
import {SuccessBillPayLoanScreen} from './screens/SuccessBillPayLoanScreen';
import {SuccessLoanScreen} from './screens/SuccessLoanScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    BillPayment: {title?: string} | undefined;
    BillPaymentConfirmed: undefined;
    /** The payee, the terms of the loan, and the back end's confirmation. */
    SuccessBillPayLoan:
      | (LoanTerms & {
          beneficiaryAccountId?: string;
          biller?: string;
          confirmationMessage?: string;
          confirmationReference?: string;
          inputType?: BillerInputType | null;
        })
      | undefined;
    SuccessLoan:
      | {confirmationMessage?: string; confirmationReference?: ConfirmationReference | null}
      | undefined;
  }
}

export const billPayRoutes: Route[] = [
  laterStep({
    name: 'BillPayment',
    getComponent: () => BillPaymentScreenV2,
    options: properties => maybeGetHeaderWithName(undefined, properties),
  }),
  laterStep(route('BillPaymentConfirmed', () => BillPaymentConfirmed)),
  laterStep({name: 'SuccessBillPayLoan', getComponent: () => SuccessBillPayLoanScreen}),
  laterStep({name: 'SuccessLoan', getComponent: () => SuccessLoanScreen}),
];
