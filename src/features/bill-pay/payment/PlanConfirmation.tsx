import type {BillPaymentOption} from '#/api/types/billPay';
import {BillPaymentConfirmationContainer} from './BillPaymentConfirmationContainer';
import {useLastValue} from './useLastValue';

interface PlanConfirmationProps {
  /** Without it, the sheet is closed. */
  plan?: BillPaymentOption;
  onConfirm: (plan: BillPaymentOption) => void;
  onCancel: () => void;
}

/** Asks whether the person agrees to what a plan demands. */
export function PlanConfirmation({plan, onConfirm, onCancel}: PlanConfirmationProps) {
  const shownPlan = useLastValue(plan);
  return shownPlan?.confirmationContainer ? (
    <BillPaymentConfirmationContainer
      confirmationContainer={shownPlan.confirmationContainer}
      isVisible={Boolean(plan)}
      onCancel={onCancel}
      onConfirm={onConfirm}
      paymentOption={shownPlan}
    />
  ) : null;
}
