import {useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {Spinner} from '#/components/messages/Spinner';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {translate} from '#/localisation/i18n';
import {getBillPayment} from '../selectors';
import {getAmountKind} from './payableAmount';
import type {Account} from './useAccount';
import type {Amount} from './useAmount';
import type {Plan} from './usePlan';

interface PaymentButtonProps {
  account: Account;
  amount: Amount;
  plan: Plan;
  finishNumber: () => void;
  openCamera: () => void;
}

interface NextStep {
  text: string;
  onPress: () => void;
  /** The step that the user has to take before the button is enabled. */
  reason?: string | false;
}

function getAccountStep({account, finishNumber, openCamera}: PaymentButtonProps): NextStep {
  if (account.barcodeInput && !account.numberInput) {
    return {text: translate('payment_scan_code'), onPress: openCamera};
  }
  const reason = !account.isAccountNumberValid && translate('bill_enter_number');
  return {text: translate('ui_done'), onPress: finishNumber, reason};
}

/** Returns undefined if the next step has no button, because the user chooses from a list. */
function getNextStep(props: PaymentButtonProps): NextStep | undefined {
  const {
    amount: {bill, finish},
    plan,
  } = props;
  if (!bill) {
    return getAccountStep(props);
  }
  if (plan.options) {
    return plan.canConfirm ? {text: translate('ui_confirm'), onPress: plan.confirm} : undefined;
  }
  return getAmountKind(bill) === 'listed'
    ? undefined
    : {text: translate('ui_done'), onPress: finish};
}

/** Returns a function that repeats the failed request, or undefined if the user can continue without it. */
function getFailedRequest({amount, plan}: PaymentButtonProps): (() => void) | undefined {
  const {options, paymentOption, loanInfo} = plan;
  if (!options) {
    return amount.chosenAmount && amount.refetchPlans;
  }
  return paymentOption && !loanInfo ? () => plan.draftLoan(paymentOption) : undefined;
}

/**
 * The button that finishes the current step of the payment. Once the user can confirm the loan, it is the screen's main
 * button. Shows a spinner or an error instead if the step has no button.
 */
export function PaymentButton(props: PaymentButtonProps) {
  const {
    errorMessage: {canRetry, message},
    isAwaitingNetworkRequest,
  } = useSelector(getBillPayment);
  const {account, amount, plan} = props;
  const error = account.error || amount.error ? '' : message;
  const retry = error && canRetry ? getFailedRequest(props) : undefined;
  const step = retry ? {text: translate('ui_retry'), onPress: retry} : getNextStep(props);
  if (step) {
    return (
      <ExplainedButton
        error={error}
        isGuarded={plan.canConfirm}
        isLoading={isAwaitingNetworkRequest}
        mode={plan.canConfirm ? 'contained' : 'text'}
        {...step}
      />
    );
  }
  if (isAwaitingNetworkRequest) {
    return <Spinner size="large" />;
  }
  return error ? <ErrorLabel>{error}</ErrorLabel> : null;
}
