import type {BillPaymentOptions} from '#/api/types/billPay';
import {RepaymentOptions} from '#/components/checkout/RepaymentOptions';
import {Step} from '#/components/checkout/Step';
import {translate} from '#/localisation/i18n';
import {BillPaySelectPayOptionStep} from './BillPaySelectPayOptionStep';
import {PayOptionType, type Plan} from './usePlan';

interface PlanStepsProps {
  options: BillPaymentOptions;
  plan: Plan;
}

/** How the bill is to be paid. */
export function PlanSteps({options, plan}: PlanStepsProps) {
  const {paymentOptions, paymentTypeSelectionContainer: container} = options;
  const {paymentOption, selectedOption} = plan;
  return (
    <>
      {container && (
        <Step title={translate('select_pay_option')}>
          <BillPaySelectPayOptionStep
            container={container}
            onSelect={plan.choosePayOption}
            selectedOption={selectedOption}
          />
        </Step>
      )}
      {(!container || selectedOption === PayOptionType.PAY_LATER) && (
        <Step title={translate('payment_how_pay_back_description')}>
          <RepaymentOptions
            isBillPay
            onClick={plan.choosePlan}
            paymentOptions={paymentOptions}
            selectedPaymentOption={paymentOption}
          />
        </Step>
      )}
    </>
  );
}
