import {getOTTHeader, type Route, route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import type {LoanTerms} from '#/credit/LoanReceiptScreen';
import {SecondLoanIntervention} from '#/credit/SecondLoanIntervention';
import {StartSpeiLoanScreen} from './StartSpeiLoanScreen';
import {SuccessDirectLoanScreen} from './SuccessDirectLoanScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    StartDirectLoan: undefined;
    /** The terms of the loan as formatted by the back end, and the CLABE that receives the money. */
    SuccessDirectLoan:
      | ({confirmationMessage?: string; recipientKey?: string} & LoanTerms)
      | undefined;
    SecondLoanIntervention: {title: string};
  }
}

export const directLoanRoutes: Route[] = [
  route('StartDirectLoan', () => StartSpeiLoanScreen, 'payment_vezazorar'),
  laterStep({name: 'SuccessDirectLoan', getComponent: () => SuccessDirectLoanScreen}),
  laterStep({
    name: 'SecondLoanIntervention',
    getComponent: () => SecondLoanIntervention,
    options: getOTTHeader,
  }),
];
