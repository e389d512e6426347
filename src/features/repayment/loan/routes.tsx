import {TransitionPresets} from '@react-navigation/stack';
import {
  getOTTStackHeaderRight,
  maybeGetHeaderWithName,
  type Route,
  route,
} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {ChangeLoanCardScreen} from './ChangeLoanCardScreen';
import {CreditContractScreen} from './CreditContractScreen';
import {LoanContractScreen} from './LoanContractScreen';
import {LoanDetailsScreen} from './LoanDetailsScreen';
import {PDFViewerScreen} from './PDFViewerScreen';
import {VirtualCardDetailsScreen} from './VirtualCardDetailsScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    LoanDetails: undefined;
    VirtualCardDetails: undefined;
    ChangeLoanCard: undefined;
    LoanContract: undefined;
    CreditContract: undefined;
    PDFViewer: {title: string; sourceURI: string};
  }
}

/** All screens but `PDFViewer` show the loan that the user has opened last. */
export const loanRoutes: Route[] = [
  route('LoanDetails', () => LoanDetailsScreen, 'repayment_loan_details'),
  route('VirtualCardDetails', () => VirtualCardDetailsScreen, 'virtual_card_details_screen'),
  route('ChangeLoanCard', () => ChangeLoanCardScreen, 'change_loan_card'),
  route('LoanContract', () => LoanContractScreen, 'loan_contract_screen'),
  route('CreditContract', () => CreditContractScreen, 'contract_screen'),
  laterStep({
    name: 'PDFViewer',
    getComponent: () => PDFViewerScreen,
    options: properties => ({
      ...TransitionPresets.ModalPresentationIOS,
      ...maybeGetHeaderWithName(undefined, properties),
      headerLeft: () => null,
      headerRight: getOTTStackHeaderRight(properties.navigation),
    }),
  }),
];
