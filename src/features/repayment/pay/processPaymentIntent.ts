import type {Dispatch} from '@reduxjs/toolkit';
import type {PaymentCard, RepaymentIdType} from '#/api/types/payments';
import {emitAnalyticEventAction} from '#/core/analytics';
import {processPayment} from '#/credit/actions';
import {generateUUID} from '#/credit/card-payment/idempotencyKey';

interface Repayment {
  amountE5: number;
  /** The custom amount that the user has typed, even if they have selected a suggested amount. */
  rawAmount: string;
  card: PaymentCard;
  selectedMethod: RepaymentIdType;
}

function getRepaymentType(method: RepaymentIdType) {
  switch (method) {
    case 'OTHER':
      return 'REPAYMENT_AMOUNT_OTHER';
    case 'REMAINING':
      return 'REPAYMENT_AMOUNT_REMAINING';
    default:
      return 'REPAYMENT_AMOUNT_UPCOMING';
  }
}

/** Starts a payment by card, and reports it to analytics. */
export function processPaymentIntent(
  dispatch: Dispatch,
  {amountE5, card, rawAmount, selectedMethod}: Repayment,
) {
  dispatch(
    processPayment({
      cardUuid: card.uuid,
      amount: {amountE5, currencyCode: 'MXN'},
      idempotencyKey: generateUUID(String(amountE5), card.uuid),
    }),
  );
  dispatch(
    emitAnalyticEventAction({
      name: getRepaymentType(selectedMethod),
      params: {amount: rawAmount},
    }),
  );
}
