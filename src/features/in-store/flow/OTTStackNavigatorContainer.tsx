import type {Route} from '#/components/headers/screenOptions';
import {RouteStack} from '#/components/screens/RouteStack';
import {SecondLoanIntervention} from '#/credit/SecondLoanIntervention';
import {AmountEntryScreen} from './AmountEntryScreen';
import {CheckoutInstructions} from './CheckoutInstructions';
import {ExistingLoanBlockScreen} from './ExistingLoanBlockScreen';
import {MerchantDescriptionScreen} from './MerchantDescriptionScreen';
import {OTTCheckoutInstructionsPayments} from './OTTCheckoutInstructionsPayments';
import {OTTCheckoutInstructionsSuccess} from './OTTCheckoutInstructionsSuccess';
import {OTTInjectionInstructionsScreen} from './OTTInjectionInstructionsScreen';
import {OTTPaymentSelectionScreen} from './OTTPaymentSelectionScreen';
import {SelectPaymentMethod} from './SelectPaymentMethod';
import {SetOTTLoanCardScreen} from './SetOTTLoanCardScreen';

/** The screens of the purchase flow. The first one opens, unless the parameter `screen` names another. */
const ottFlowRoutes: Route[] = [
  {name: 'OTTCheckoutInstructions', getComponent: () => CheckoutInstructions},
  {name: 'OTTCheckoutInstructionsPayments', getComponent: () => OTTCheckoutInstructionsPayments},
  {name: 'OTTCheckoutInstructionsSuccess', getComponent: () => OTTCheckoutInstructionsSuccess},
  {name: 'OTTAmountEntry', getComponent: () => AmountEntryScreen},
  {name: 'OTTMerchantDescription', getComponent: () => MerchantDescriptionScreen},
  {name: 'OTTExistingLoanBlock', getComponent: () => ExistingLoanBlockScreen},
  {name: 'OTTPaymentSelection', getComponent: () => OTTPaymentSelectionScreen},
  {name: 'SetOTTLoanCard', getComponent: () => SelectPaymentMethod},
  {name: 'OTTLoanConfirmation', getComponent: () => SetOTTLoanCardScreen},
  {name: 'OTTInjectionInstructions', getComponent: () => OTTInjectionInstructionsScreen},
  {name: 'OTTSecondLoanIntervention', getComponent: () => SecondLoanIntervention},
];

/** The navigator for the steps of a purchase. All steps share one header. */
export const OTTStackNavigatorContainer = () => <RouteStack areSteps routes={ottFlowRoutes} />;
