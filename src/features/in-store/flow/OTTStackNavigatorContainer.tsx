import {useDispatch, useSelector} from 'react-redux';
import type {Route} from '#/components/headers/screenOptions';
import {RouteStack} from '#/components/screens/RouteStack';
import {getCurrentScreen, navigate, type RouteParams} from '#/core/navigation';
import {SecondLoanIntervention} from '#/credit/SecondLoanIntervention';
import {useNewDay} from '#/credit/useNewDay';
import {createCheckout} from '../ott/actions';
import {getOtt} from '../ott/selectors';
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

const STEPS_WITH_PLANS = ['OTTPaymentSelection', 'SetOTTLoanCard', 'OTTLoanConfirmation'];

/** The navigator for the steps of a purchase. All steps share one header. */
export function OTTStackNavigatorContainer() {
  const {isAwaitingNetworkRequest, paymentOptions} = useSelector(getOtt);
  const dispatch = useDispatch();

  useNewDay(isAwaitingNetworkRequest, () => {
    const {name = '', params} = {...getCurrentScreen()};
    if (paymentOptions.length > 0 && STEPS_WITH_PLANS.includes(name)) {
      const {inStore = false} = {...(params as RouteParams['OTTPaymentSelection'])};
      navigate({routeName: 'OTTPaymentSelection', params: {inStore}});
      return dispatch(createCheckout({inStore}));
    }
  });

  return <RouteStack areSteps routes={ottFlowRoutes} />;
}
