import {StyleSheet, Text} from 'react-native';
import type {BillPaymentOptions} from '#/api/types/billPay';
import {RepaymentOptions} from '#/components/checkout/RepaymentOptions';
import {Step} from '#/components/checkout/Step';
import {ExpandingSection} from '#/components/screens/ExpandingSection';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {InertView} from '#/platform/InertView';
import {BillPaySelectPayOptionStep} from './BillPaySelectPayOptionStep';
import type {Plan} from './usePlan';

interface PlanStepsProps {
  options: BillPaymentOptions;
  /** True if `options` are the previous plans, which stay visible while the new plans load. */
  isStale: boolean;
  plan: Plan;
}

/** The steps of a payment in which the user chooses how to pay. */
export function PlanSteps({options, isStale, plan}: PlanStepsProps) {
  const {paymentOptions, paymentTypeSelectionContainer: container} = options;
  const {hasNoPlans, shouldChoosePlan, paymentOption, selectedOption} = plan;
  return (
    <>
      {container && (
        <ExpandingSection isOpen>
          <Step title={translate('select_pay_option')}>
            <InertView isInert={isStale} style={isStale && styles.stale}>
              <BillPaySelectPayOptionStep
                container={container}
                onSelect={plan.choosePayOption}
                selectedOption={selectedOption}
              />
            </InertView>
          </Step>
        </ExpandingSection>
      )}
      {(isStale ? !container : shouldChoosePlan) && (
        <ExpandingSection isOpen>
          <Step title={translate('payment_how_pay_back_description')}>
            {hasNoPlans ? (
              <Text style={textStyles.body}>{translate('ott_no_plans')}</Text>
            ) : (
              <InertView isInert={isStale} style={isStale && styles.stale}>
                <RepaymentOptions
                  isBillPay
                  onClick={plan.choosePlan}
                  paymentOptions={paymentOptions}
                  selectedPaymentOption={paymentOption}
                />
              </InertView>
            )}
          </Step>
        </ExpandingSection>
      )}
    </>
  );
}

const styles = StyleSheet.create({stale: {opacity: 0.4, pointerEvents: 'none'}});
