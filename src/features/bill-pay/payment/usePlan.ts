import {useDispatch, useSelector} from 'react-redux';
import type {BillPaymentOption} from '#/api/types/billPay';
import {useKeyedState} from '#/components/fields/useKeyedState';
import {setSelectedDebitCard} from '#/credit/actions';
import {isCardRequired} from '#/credit/isCardRequired';
import * as actions from '../actions';
import {isBillPayHubActive} from '../hub/selectors';
import {getBillPayment} from '../selectors';
import type {Amount} from './useAmount';
import {useCardForPlan} from './useCardForPlan';
import type {PaymentReports} from './usePaymentReports';

export enum PayOptionType {
  PAY_LATER,
  PAY_NOW,
}

interface PlanChoice {
  selectedOption?: PayOptionType;
  paymentOption?: BillPaymentOption;
  /** A plan with conditions that the user hasn't agreed to yet. */
  planToConfirm?: BillPaymentOption;
  isAddBillerSelected: boolean;
}

const NO_PLAN_CHOSEN: PlanChoice = {isAddBillerSelected: true};

/** Manages the payment steps in which the user chooses a plan and confirms its loan. */
export function usePlan({bill, chosenAmount: amount, quantity}: Amount, reports: PaymentReports) {
  const {
    billPaymentOptions: options,
    canAddBillerToBillPayHub,
    createBillPayLoanResponse,
    isAwaitingNetworkRequest: isLoading,
  } = useSelector(getBillPayment);
  const isHubActive = useSelector(isBillPayHubActive);
  const {ids, report} = reports;
  const [choice, change] = useKeyedState(options, NO_PLAN_CHOSEN);
  const {isAddBillerSelected, paymentOption, planToConfirm, selectedOption} = choice;
  const dispatch = useDispatch();

  const requiresDebitCard = isCardRequired(paymentOption ?? null);
  const selectedDebitCard = useCardForPlan(requiresDebitCard, reports);
  const shouldChoosePlan =
    !options?.paymentTypeSelectionContainer || selectedOption === PayOptionType.PAY_LATER;
  const canAddBiller = isHubActive && canAddBillerToBillPayHub === true;

  function draftLoan(option: BillPaymentOption) {
    if (bill && amount) {
      change({paymentOption: option, planToConfirm: undefined});
      dispatch(setSelectedDebitCard(null));
      dispatch(
        actions.createBillPayLoanResponse({
          billUuid: bill.uuid,
          loanSessionUuid: ids.sessionId,
          repaymentOptionUuid: option.uuid,
          amount,
          quantity,
          deviceStateRequest: null,
        }),
      );
      const quincenas = String(option.installments);
      report({
        name: 'BILL_PAYMENT_PLAN_SELECTION',
        params: {repaymentOptionUuid: option.uuid, quincenas, ...ids},
      });
    }
  }

  function choosePlan(option: BillPaymentOption) {
    const isAlreadyChosen =
      option.uuid === paymentOption?.uuid && (isLoading || createBillPayLoanResponse);
    if (isAlreadyChosen) {
      return;
    }
    dispatch(actions.clearErrorMessage());
    if (option.confirmationContainer) {
      change({paymentOption: undefined, planToConfirm: option});
    } else {
      draftLoan(option);
    }
  }

  return {
    options,
    /** Whether the user has to choose a plan, instead of paying at once. */
    shouldChoosePlan,
    hasNoPlans: shouldChoosePlan && options?.paymentOptions.length === 0,
    selectedOption,
    paymentOption,
    planToConfirm,
    /** The loan that was drafted for the chosen plan. */
    loanInfo: paymentOption && createBillPayLoanResponse?.loanInfo,
    requiresDebitCard,
    selectedDebitCard,
    /** Whether the loan is drafted and, if the plan requires one, a debit card is selected. */
    canConfirm: Boolean(
      paymentOption && createBillPayLoanResponse && (!requiresDebitCard || selectedDebitCard),
    ),
    canAddBiller,
    isAddBillerSelected,
    choosePlan,
    draftLoan,
    rejectPlan: () => change({planToConfirm: undefined}),
    toggleAddBiller: () => change({isAddBillerSelected: !isAddBillerSelected}),

    choosePayOption(type: PayOptionType) {
      const payNowOption = options?.paymentTypeSelectionContainer?.payNowOption;
      if (type !== selectedOption) {
        change({selectedOption: type, paymentOption: undefined});
        dispatch(actions.changeTerms());
        dispatch(actions.clearErrorMessage());
      }
      if (type === PayOptionType.PAY_NOW && payNowOption) {
        choosePlan(payNowOption);
      }
    },

    /** Clears the error message, because it was about the previous card. */
    changeCard() {
      dispatch(actions.clearErrorMessage());
      report({name: 'BILL_PAYMENT_SELECT_CARD', params: ids});
    },

    confirm() {
      if (bill && amount) {
        report({name: 'BILL_PAYMENT_CONFIRM_LOAN', params: ids});
        dispatch(
          actions.confirmBillPayLoan({
            requiresDebitCard,
            addBillerToRemind: canAddBiller && isAddBillerSelected,
          }),
        );
      }
    },
  };
}

export type Plan = ReturnType<typeof usePlan>;
