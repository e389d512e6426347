import {useState} from 'react';
import {Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {PaymentOption} from '#/api/types/loanOffer';
import type {RefinancingPlanOptions} from '#/api/types/loans';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {RepaymentOptions} from '#/components/checkout/RepaymentOptions';
import {Step} from '#/components/checkout/Step';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {textStyles} from '#/components/text/textStyles';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {AmountDue} from './AmountDue';
import {fetchPaymentOptions, getRefinanceLoanRequest} from './actions';
import {RefinancingStep} from './RefinancingStep';
import {getLoanRefinancing} from './selectors';

/** Offers plans that replace all of the user's debts with one loan. */
export function LoanRefinancingPaymentOptionsScreen() {
  const {refinancingPlanOptionsResponse: options, failure} = useSelector(getLoanRefinancing);
  const dispatch = useDispatch();
  useOnOpening(() => {
    dispatch(fetchPaymentOptions());
    // The event counts the first load, not the refetches of later visits.
    if (!options) {
      dispatch(emitAnalyticEventAction({name: 'LOAD_REFINANCING_PLAN_PAYMENT_OPTIONS'}));
    }
  });

  if (options) {
    return <PlanForm options={options} />;
  }
  return (
    <PlaceholderScreen
      failure={failure}
      heights={[72, 72, 320]}
      onRetry={() => dispatch(fetchPaymentOptions())}
    />
  );
}

function PlanForm({options}: {options: RefinancingPlanOptions}) {
  const {originalAmountDisplay, discountAmountDisplay, discount, paymentOptions} = options;
  const plans = paymentOptions ?? [];
  const {isLoading} = useSelector(getLoanRefinancing);
  const [chosen, setChosen] = useState<PaymentOption>();
  const dispatch = useDispatch();

  function choose(plan: PaymentOption) {
    dispatch(emitAnalyticEventAction({name: 'SELECT_REFINANCING_PLAN_PAYMENT_OPTION'}));
    setChosen(plan);
  }

  function requestLoanOffer() {
    dispatch(getRefinanceLoanRequest(chosen?.uuid ?? ''));
    dispatch(emitAnalyticEventAction({name: 'CONFIRM_REFINANCING_PLAN_PAYMENT_OPTION'}));
  }

  return (
    <RefinancingStep
      footer={
        plans.length > 0 && (
          <ExplainedButton
            isLoading={isLoading}
            onPress={requestLoanOffer}
            reason={!chosen && translate('cash_choose_plan')}
            text={translate('ui_continue')}
          />
        )
      }
      isLocked={isLoading}
      progress={0.45}
    >
      <AmountDue
        amount={originalAmountDisplay ?? ''}
        amountWithDiscount={discountAmountDisplay ?? ''}
        discount={discount ?? 0}
      />
      <Step title={translate('payment_how_pay_back_description')}>
        {plans.length === 0 && <Text style={textStyles.body}>{translate('ott_no_plans')}</Text>}
        <RepaymentOptions
          onClick={choose}
          paymentOptions={plans.map(removeBadges)}
          selectedPaymentOption={chosen}
        />
      </Step>
    </RefinancingStep>
  );
}

/** Removes the badges of a plan, because they advertise plans for purchases. */
const removeBadges = (plan: PaymentOption) => ({...plan, badgesV2: null, badgeType: null});
