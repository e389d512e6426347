import type {LoanInfo} from '#/api/types/loanOffer';
import {getPaymentMethodIcon} from '#/components/cards/getPaymentMethodIcon';
import {nameCard} from '#/components/cards/nameCard';
import {PaymentMethodDisplay} from '#/components/cards/PaymentMethodDisplay';
import {BillBreakdown} from '#/components/checkout/BillBreakdown';
import {PaymentSchedule} from '#/components/checkout/PaymentSchedule';
import {Step} from '#/components/checkout/Step';
import {SelectDebitCardMinimal} from '#/credit/cards/SelectDebitCardMinimal';
import {translate} from '#/localisation/i18n';
import {BillPayAddBillerToRemind} from './BillPayAddBillerToRemind';
import type {Plan} from './usePlan';

interface LoanStepsProps {
  loanInfo: LoanInfo;
  plan: Plan;
  productTitle: string;
  accountNumber: string;
}

/** Shows what the loan costs, when its payments are due, and which card is charged. */
export function LoanSteps({loanInfo, plan, productTitle, accountNumber}: LoanStepsProps) {
  const {paymentOption, requiresDebitCard, selectedDebitCard: card} = plan;
  return (
    <>
      {paymentOption && requiresDebitCard && (
        <SelectDebitCardMinimal {...paymentOption} onChange={plan.changeCard} />
      )}
      <Step title={translate('payment_summary')}>
        <BillBreakdown lineItems={loanInfo.breakdown} />
        {card && (
          <PaymentMethodDisplay
            hideBorder
            icon={getPaymentMethodIcon(card.brand)}
            title={translate('repayment_payment_method')}
            value={nameCard(card)}
          />
        )}
      </Step>
      {paymentOption?.installments !== 0 && (
        <Step title={translate('repayment_payment_schedule')}>
          <PaymentSchedule {...loanInfo} />
        </Step>
      )}
      {plan.canAddBiller && (
        <Step title={translate('bill_pay_add_biller_to_remind_step_title')}>
          <BillPayAddBillerToRemind
            accountNumber={accountNumber}
            isSelected={plan.isAddBillerSelected}
            onPress={plan.toggleAddBiller}
            productTitle={productTitle}
          />
        </Step>
      )}
    </>
  );
}
