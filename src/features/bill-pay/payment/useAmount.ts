import {useEffect, useEffectEvent} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {Money} from '#/api/types/money';
import {useKeyedState} from '#/components/fields/useKeyedState';
import {getValueFromAmount} from '#/localisation/money';
import {clearErrorMessage} from '#/session/signed-out/actions';
import {changeTerms, getPaymentOptionsResponse} from '../actions';
import {updateSelectedBillToPay} from '../hub/actions';
import {getBillPayHub} from '../hub/selectors';
import {getBillPayment, getIsBeingPaid} from '../selectors';
import {getAmountKind, getPayableAmount} from './payableAmount';
import type {PaymentReports} from './usePaymentReports';

interface Choice {
  /** If missing, the field shows the amount that the biller asks for. */
  typedAmount?: string;
  /** Of one unit. */
  amount?: Money;
  quantity: number;
}

const NO_CHOICE: Choice = {quantity: 1};

/** How much of the bill is to be paid. */
export function useAmount({ids, report}: PaymentReports) {
  const {
    billPaymentOptions: options,
    createBillResponse: bill,
    errorMessage: {message},
    isAwaitingNetworkRequest,
  } = useSelector(getBillPayment);
  const {selectedBillToPay} = useSelector(getBillPayHub);
  const [{amount, quantity, typedAmount}, change] = useKeyedState(bill, NO_CHOICE);
  const isBeingPaid = useSelector(getIsBeingPaid);
  const dispatch = useDispatch();
  const kind = bill && getAmountKind(bill);
  const payableAmount = bill && getPayableAmount(bill, typedAmount);

  function chooseAmount(newAmount: Money, newQuantity = quantity) {
    if (bill && !isBeingPaid) {
      const choice = {amount: newAmount, quantity: newQuantity};
      change(choice);
      dispatch(getPaymentOptionsResponse({billUuid: bill.uuid, ...choice}));
    }
  }

  const beginBill = useEffectEvent(() => {
    const firstAmount = selectedBillToPay ? payableAmount : bill?.singleAvailableAmount;
    if (firstAmount) {
      chooseAmount(firstAmount);
    }
    if (selectedBillToPay) {
      dispatch(updateSelectedBillToPay(null));
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each bill
  useEffect(beginBill, [bill]);

  return {
    bill,
    /** Of one unit. */
    chosenAmount: amount,
    quantity,
    /** The plans for another number of pieces are on their way. */
    isCounting: Boolean(bill?.isQuantitySelectionAvailable && amount && isAwaitingNetworkRequest),
    typedAmount,
    payableAmount,
    isShown: !(kind === 'fixed' && bill?.skipAvailableAmountSelection),
    /** What was typed, while its plans are loading or loaded. */
    finishedAmount: kind === 'typed' && (options || isAwaitingNetworkRequest) ? amount : undefined,
    /** What was wrong with the typed amount. */
    error: kind === 'typed' && !options ? message : '',
    chooseAmount,

    /** Asks for the plans of the chosen amount once more. */
    askAgain() {
      if (amount) {
        chooseAmount(amount);
      }
    },

    typeAmount(newAmount: string) {
      change({typedAmount: newAmount});
      if (message) {
        dispatch(clearErrorMessage());
      }
    },

    finish() {
      if (bill && payableAmount) {
        chooseAmount(payableAmount);
        report({
          name: 'BILL_PAYMENT_AMOUNT_SELECTION',
          params: {amount: String(getValueFromAmount(payableAmount)), ...ids},
        });
      }
    },

    /** Opens the field again. The plans were for the amount in it. */
    changeAmount() {
      if (!isBeingPaid) {
        dispatch(changeTerms('amount'));
        dispatch(clearErrorMessage());
      }
    },

    updateQuantity(newQuantity: number) {
      if (amount && newQuantity > 0) {
        chooseAmount(amount, newQuantity);
      }
    },
  };
}

export type Amount = ReturnType<typeof useAmount>;
