import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {translate} from '#/localisation/i18n';
import {UseEverywhereBatchFinancingSelectionScreen} from './UseEverywhereBatchFinancingSelectionScreen';
import {UseEverywhereBatchLoanConfirmationScreen} from './UseEverywhereBatchLoanConfirmationScreen';
import {UseEverywhereLoanConfirmationScreen} from './UseEverywhereLoanConfirmationScreen';
import {UseEverywherePlanSectionScreen} from './UseEverywherePlanSectionScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    UseEverywherePlanSection: undefined;
    UseEverywhereLoanConfirmation: undefined;
    UseEverywhereBatchFinancingSelection: undefined;
    UseEverywhereBatchLoanConfirmation: undefined;
  }
}

export const financingRoutes: Route[] = [
  {
    name: 'UseEverywherePlanSection',
    getComponent: () => UseEverywherePlanSectionScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_plan_selection_header')),
  },
  {
    name: 'UseEverywhereLoanConfirmation',
    getComponent: () => UseEverywhereLoanConfirmationScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_plan_selection_header')),
  },
  {
    name: 'UseEverywhereBatchFinancingSelection',
    getComponent: () => UseEverywhereBatchFinancingSelectionScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_batch_financing_selection')),
  },
  laterStep({
    name: 'UseEverywhereBatchLoanConfirmation',
    getComponent: () => UseEverywhereBatchLoanConfirmationScreen,
    options: {
      ...maybeGetHeaderWithName(translate('use_everywhere_batch_loan_confirmation')),
      headerLeft: () => null,
    },
  }),
];
