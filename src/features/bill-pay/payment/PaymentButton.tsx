import {useSelector} from 'react-redux';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {navigateBack} from '#/core/navigation';
import {getSignButtonText} from '#/credit/readDebt';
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
  isAtFoot: boolean;
}

interface NextStep {
  text: string;
  onPress?: () => void;
  /** What the person has to do first. */
  reason?: string | false;
}

function getAccountStep({account, finishNumber, openCamera}: PaymentButtonProps): NextStep {
  if (account.barcodeInput && !account.numberInput) {
    return {text: translate('payment_scan_code'), onPress: openCamera};
  }
  const reason = !account.isAccountNumberValid && translate('bill_enter_number');
  return {text: translate('ui_done'), onPress: finishNumber, reason};
}

function getAmountStep({amount: {bill, finish, payableAmount}}: PaymentButtonProps): NextStep {
  const kind = bill && getAmountKind(bill);
  if (kind === 'none') {
    return {text: translate('ui_done'), onPress: navigateBack};
  }
  const reason = translate(kind === 'listed' ? 'cash_choose_amount' : 'bill_enter_amount');
  return {text: translate('ui_done'), onPress: finish, reason: !payableAmount && reason};
}

const goBack = (): NextStep => ({text: translate('ui_back'), onPress: navigateBack});

/** There may be plans for another amount. */
const getStepWithoutPlans = ({amount}: PaymentButtonProps): NextStep =>
  amount.finishedAmount
    ? {text: translate('ott_no_plans_change'), onPress: amount.changeAmount}
    : goBack();

function getPlanStep({plan}: PaymentButtonProps): NextStep {
  const {loanInfo, paymentOption, requiresDebitCard, selectedDebitCard} = plan;
  const text = getSignButtonText(loanInfo);
  if (!paymentOption) {
    return {
      text,
      reason: translate(plan.isPlanAsked ? 'cash_choose_plan' : 'bill_choose_payment_way'),
    };
  }
  // It was refused until the person had entered a code, or proved who they are.
  if (!loanInfo) {
    return {text: translate('ui_continue'), onPress: () => plan.takePlan(paymentOption)};
  }
  const isCardMissing = requiresDebitCard && !selectedDebitCard;
  return {text, onPress: plan.confirm, reason: isCardMissing && translate('bill_payment_add_card')};
}

/** Repeats the failed request that the next step is waiting for. */
function getFailedRequest({amount, plan}: PaymentButtonProps): (() => void) | undefined {
  const {options, paymentOption, loanInfo} = plan;
  if (!options) {
    return amount.chosenAmount && amount.askAgain;
  }
  return paymentOption && !loanInfo ? () => plan.takePlan(paymentOption) : undefined;
}

/** What the back end has refused stays refused, unless something is changed further up. */
const getStepAfterFailure = (
  props: PaymentButtonProps,
  retry: () => void,
  canRetry?: boolean,
): NextStep =>
  canRetry ? {text: translate('ui_retry'), onPress: retry} : getStepWithoutPlans(props);

function getNextStep(props: PaymentButtonProps): NextStep {
  if (!props.amount.bill) {
    return getAccountStep(props);
  }
  if (props.plan.hasNoPlans) {
    return getStepWithoutPlans(props);
  }
  return props.plan.options ? getPlanStep(props) : getAmountStep(props);
}

/**
 * The button that leads from one step of a payment to the next, until the bill is paid. What is entered
 * ends within its step; what has plans is paid at the foot of the screen.
 */
export function PaymentButton(props: PaymentButtonProps) {
  const {
    errorMessage: {canRetry, message},
    isAwaitingNetworkRequest,
  } = useSelector(getBillPayment);
  const {account, amount, isAtFoot} = props;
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
      isGuarded={isAtFoot}
      isLoading={isAwaitingNetworkRequest}
      mode={isAtFoot ? 'contained' : 'text'}
      onPress={onPress}
      reason={reason}
      text={text}
    />
  );
}
