import {TransitionPresets} from '@react-navigation/stack';
import {
  getOTTStackHeaderRight,
  maybeGetHeaderWithName,
  type Route,
} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {translate} from '#/localisation/i18n';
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
  {
    name: 'LoanDetails',
    getComponent: () => LoanDetailsScreen,
    options: maybeGetHeaderWithName(translate('repayment_loan_details')),
  },
  {
    name: 'VirtualCardDetails',
    getComponent: () => VirtualCardDetailsScreen,
    options: maybeGetHeaderWithName(translate('virtual_card_details_screen')),
  },
  {
    name: 'ChangeLoanCard',
    getComponent: () => ChangeLoanCardScreen,
    options: maybeGetHeaderWithName(translate('change_loan_card')),
  },
  {
    name: 'LoanContract',
    getComponent: () => LoanContractScreen,
    options: maybeGetHeaderWithName(translate('loan_contract_screen')),
  },
  {
    name: 'CreditContract',
    getComponent: () => CreditContractScreen,
    options: maybeGetHeaderWithName(translate('contract_screen')),
  },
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
