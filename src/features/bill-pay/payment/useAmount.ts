import {useEffect, useEffectEvent} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {Money} from '#/api/types/money';
import {useKeyedState} from '#/components/fields/useKeyedState';
import {getValueFromAmount} from '#/localisation/money';
import {clearErrorMessage, getPaymentOptionsResponse} from '../actions';
import {updateSelectedBillToPay} from '../hub/actions';
import {getBillPayHub} from '../hub/selectors';
import {getBillPayment} from '../selectors';
import {getAmountKind, getPayableAmount} from './payableAmount';
import type {PaymentReports} from './usePaymentReports';

interface AmountChoice {
  /** If undefined, the field shows the amount that the biller requests. */
  typedAmount?: string;
  /** The amount for a single item, before it is multiplied by `quantity`. */
  amount?: Money;
  quantity: number;
}

const NO_AMOUNT_CHOSEN: AmountChoice = {quantity: 1};

/** Manages the payment steps in which the user chooses the amount and the quantity. */
export function useAmount({ids, report}: PaymentReports) {
  const {
    billPaymentOptions: options,
    createBillResponse: bill,
    errorMessage: {message},
    isAwaitingNetworkRequest,
  } = useSelector(getBillPayment);
  const {selectedBillToPay} = useSelector(getBillPayHub);
  const [{amount, quantity, typedAmount}, change] = useKeyedState(bill, NO_AMOUNT_CHOSEN);
  const dispatch = useDispatch();
  const kind = bill && getAmountKind(bill);
  const payableAmount = bill && getPayableAmount(bill, typedAmount);

  function chooseAmount(newAmount: Money, newQuantity = quantity) {
    if (bill) {
      const choice = {amount: newAmount, quantity: newQuantity};
      change(choice);
      dispatch(getPaymentOptionsResponse({billUuid: bill.uuid, ...choice}));
    }
  }

  const startWithBill = useEffectEvent(() => {
    const firstAmount = selectedBillToPay ? payableAmount : bill?.singleAvailableAmount;
    if (firstAmount) {
      chooseAmount(firstAmount);
    }
    if (selectedBillToPay) {
      dispatch(updateSelectedBillToPay(null));
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each bill
  useEffect(startWithBill, [bill]);

  return {
    bill,
    /** The amount for a single item, before it is multiplied by `quantity`. */
    chosenAmount: amount,
    quantity,
    typedAmount,
    /** Even if the back end skips this step, the user needs it while the amount isn't known. */
    isShown: !bill?.skipAvailableAmountSelection || kind === 'typed' || !payableAmount,
    /** The typed amount, once the user has confirmed it. */
    finishedAmount: kind === 'typed' && (options || isAwaitingNetworkRequest) ? amount : undefined,
    /** The error message for the typed amount. */
    error: kind === 'typed' && !options ? message : '',
    chooseAmount,

    refetchPlans() {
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

    updateQuantity(newQuantity: number) {
      if (amount && newQuantity > 0) {
        chooseAmount(amount, newQuantity);
      }
    },
  };
}

export type Amount = ReturnType<typeof useAmount>;
