import {createStackNavigator} from '@react-navigation/stack';
import {OTTStackNavigatorScreenOptions, type Route} from '#/components/headers/screenOptions';
import {screenLayout} from '#/components/messages/FaultBoundary';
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

/** The flow opens with the first one, unless it is opened with the name of another. */
const ottFlowRoutes: Omit<Route, 'options'>[] = [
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

const OTTStackNavigator = createStackNavigator();

/** A purchase step by step. All steps share one header. */
export function OTTStackNavigatorContainer() {
  return (
    <OTTStackNavigator.Navigator
      screenLayout={screenLayout}
      screenOptions={{...OTTStackNavigatorScreenOptions, headerShown: false}}
    >
      {ottFlowRoutes.map(route => (
        <OTTStackNavigator.Screen key={route.name} {...route} />
      ))}
    </OTTStackNavigator.Navigator>
  );
}
