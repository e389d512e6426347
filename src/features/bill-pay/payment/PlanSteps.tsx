import type {RefObject} from 'react';
import type {ScrollView} from 'react-native';
import type {BillPaymentOptions} from '#/api/types/billPay';
import {RepaymentOptions} from '#/components/checkout/RepaymentOptions';
import {Step} from '#/components/checkout/Step';
import {OpeningPart} from '#/components/screens/OpeningPart';
import {translate} from '#/localisation/i18n';
import {BillPaySelectPayOptionStep} from './BillPaySelectPayOptionStep';
import {PayOptionType, type Plan} from './usePlan';

interface PlanStepsProps {
  options: BillPaymentOptions;
  plan: Plan;
  /** The scroll view. */
  page: RefObject<ScrollView | null>;
}

/** How to pay the bill. */
export function PlanSteps({options, plan, page}: PlanStepsProps) {
  const {paymentOptions, paymentTypeSelectionContainer: container} = options;
  const {paymentOption, selectedOption} = plan;
  return (
    <>
      {container && (
        <OpeningPart isOpen page={page}>
          <Step title={translate('select_pay_option')}>
            <BillPaySelectPayOptionStep
              container={container}
              onSelect={plan.choosePayOption}
              selectedOption={selectedOption}
            />
          </Step>
        </OpeningPart>
      )}
      {(!container || selectedOption === PayOptionType.PAY_LATER) && (
        <OpeningPart isOpen page={page}>
          <Step title={translate('payment_how_pay_back_description')}>
            <RepaymentOptions
              isBillPay
              onClick={plan.choosePlan}
              paymentOptions={paymentOptions}
              selectedPaymentOption={paymentOption}
            />
          </Step>
        </OpeningPart>
      )}
    </>
  );
}
