import type {Dispatch} from 'redux';
import type {PaymentCard, RepaymentIdType} from '#/api/types/payments';
import {emitAnalyticEventAction} from '#/core/analytics';
import {processPayment, type StoredPaymentDetails, setStoredPaymentDetails} from '#/credit/actions';
import {generateUUID} from '#/credit/card-payment/idempotencyKey';
import {dateFormatter, getDeviceLanguage} from '#/localisation/dateFormatter';

interface Repayment {
  amountE5: number;
  /** The amount typed last for "another amount". */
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

const getPaymentDetails = ({amountE5, card}: Repayment): StoredPaymentDetails => ({
  date: dateFormatter(new Date(), getDeviceLanguage().includes('es') ? 'es-MX' : 'en-US'),
  method: `${card.brand} - *${card.lastFourDigits}`,
  key: card.uuid,
  isDebitCard: true,
  amountE5,
});

/** Asks for a payment by card, and notes what its receipt will say. */
export function processPaymentIntent(dispatch: Dispatch, repayment: Repayment) {
  const {amountE5, card, rawAmount, selectedMethod} = repayment;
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
  dispatch(setStoredPaymentDetails(getPaymentDetails(repayment)));
}
