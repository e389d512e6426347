import {Text} from 'react-native';
import type {BillPaymentOptions} from '#/api/types/billPay';
import {RepaymentOptions} from '#/components/checkout/RepaymentOptions';
import {Step} from '#/components/checkout/Step';
import {ExpandingSection} from '#/components/screens/ExpandingSection';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {BillPaySelectPayOptionStep} from './BillPaySelectPayOptionStep';
import type {Plan} from './usePlan';

interface PlanStepsProps {
  options: BillPaymentOptions;
  plan: Plan;
}

/** The steps of a payment in which the user chooses how to pay. */
export function PlanSteps({options, plan}: PlanStepsProps) {
  const {paymentOptions, paymentTypeSelectionContainer: container} = options;
  const {hasNoPlans, shouldChoosePlan, paymentOption, selectedOption} = plan;
  return (
    <>
      {container && (
        <ExpandingSection isOpen>
          <Step title={translate('select_pay_option')}>
            <BillPaySelectPayOptionStep
              container={container}
              onSelect={plan.choosePayOption}
              selectedOption={selectedOption}
            />
          </Step>
        </ExpandingSection>
      )}
      {shouldChoosePlan && (
        <ExpandingSection isOpen>
          <Step title={translate('payment_how_pay_back_description')}>
            {hasNoPlans ? (
              <Text style={textStyles.body}>{translate('ott_no_plans')}</Text>
            ) : (
              <RepaymentOptions
                isBillPay
                onClick={plan.choosePlan}
                paymentOptions={paymentOptions}
                selectedPaymentOption={paymentOption}
              />
            )}
          </Step>
        </ExpandingSection>
      )}
    </>
  );
}
