import {TransitionPresets} from '@react-navigation/stack';
import {
  getOTTStackHeaderRight,
  maybeGetHeaderWithName,
  type Route,
  titled,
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

/** All but the last show the loan that was opened last. */
export const loanRoutes: Route[] = [
  titled('LoanDetails', 'repayment_loan_details', () => LoanDetailsScreen),
  titled('VirtualCardDetails', 'virtual_card_details_screen', () => VirtualCardDetailsScreen),
  titled('ChangeLoanCard', 'change_loan_card', () => ChangeLoanCardScreen),
  titled('LoanContract', 'loan_contract_screen', () => LoanContractScreen),
  titled('CreditContract', 'contract_screen', () => CreditContractScreen),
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
