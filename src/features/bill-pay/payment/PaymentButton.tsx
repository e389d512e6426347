import {useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {navigateBack} from '#/core/navigation';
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
  isInFooter: boolean;
}

interface NextStep {
  text: string;
  onPress?: () => void;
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

const goBack = (): NextStep => ({text: translate('ui_back'), onPress: navigateBack});

function getAmountStep({amount: {bill, finish, payableAmount}}: PaymentButtonProps): NextStep {
  const kind = bill && getAmountKind(bill);
  if (kind === 'none') {
    return goBack();
  }
  const reason = !payableAmount && translate('bill_enter_amount');
  return {text: translate('ui_done'), onPress: finish, reason};
}

/** Returns a button for changing the typed amount or, if the user hasn't typed one, for going back. */
const getChangeAmountStep = ({amount}: PaymentButtonProps): NextStep =>
  amount.finishedAmount
    ? {text: translate('ott_no_plans_change'), onPress: amount.changeAmount}
    : goBack();

function getPlanStep({plan}: PaymentButtonProps): NextStep {
  const {loanInfo, paymentOption, requiresDebitCard, selectedDebitCard} = plan;
  const text = translate('ui_confirm');
  if (!paymentOption) {
    return {
      text,
      reason: translate(plan.shouldChoosePlan ? 'cash_choose_plan' : 'bill_choose_payment_way'),
    };
  }
  // The loan is missing after the back end has required a code or an identity check, so request it again.
  if (!loanInfo) {
    return {text: translate('ui_continue'), onPress: () => plan.draftLoan(paymentOption)};
  }
  const isCardMissing = requiresDebitCard && !selectedDebitCard;
  return {text, onPress: plan.confirm, reason: isCardMissing && translate('bill_payment_add_card')};
}

/** Returns a function that repeats the failed request, or undefined if the user can continue without it. */
function getFailedRequest({amount, plan}: PaymentButtonProps): (() => void) | undefined {
  const {options, paymentOption, loanInfo} = plan;
  if (!options) {
    return amount.chosenAmount && amount.refetchPlans;
  }
  return paymentOption && !loanInfo ? () => plan.draftLoan(paymentOption) : undefined;
}

/** Returns a retry button or, if a retry would fail again, a button to change an earlier step. */
const getStepAfterFailure = (
  props: PaymentButtonProps,
  retry: () => void,
  canRetry?: boolean,
): NextStep =>
  canRetry ? {text: translate('ui_retry'), onPress: retry} : getChangeAmountStep(props);

function getNextStep(props: PaymentButtonProps): NextStep {
  if (!props.amount.bill) {
    return getAccountStep(props);
  }
  if (props.plan.hasNoPlans) {
    return getChangeAmountStep(props);
  }
  return props.plan.options ? getPlanStep(props) : getAmountStep(props);
}

/**
 * The button that finishes the current step of the payment. Until the plans have loaded, it is a text button
 * within the step. After that, it is the main button in the footer.
 */
export function PaymentButton(props: PaymentButtonProps) {
  const {
    errorMessage: {canRetry, message},
    isAwaitingNetworkRequest,
  } = useSelector(getBillPayment);
  const {account, amount, isInFooter} = props;
  // A press on a listed amount chooses it immediately, without a button.
  if (amount.bill && !amount.chosenAmount && getAmountKind(amount.bill) === 'listed') {
    return null;
  }
  const error = account.error || amount.error ? '' : message;
  const failedRequest = error ? getFailedRequest(props) : undefined;
  const {
    text,
    onPress = () => {},
    reason,
  } = failedRequest ? getStepAfterFailure(props, failedRequest, canRetry) : getNextStep(props);
  return (
    <ExplainedButton
      error={error}
      isGuarded={isInFooter}
      isLoading={isAwaitingNetworkRequest}
      mode={isInFooter ? 'contained' : 'text'}
      onPress={onPress}
      reason={reason}
      text={text}
    />
  );
}
