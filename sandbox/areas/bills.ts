import type {
  Bill,
  BillPayLoanConfirmation,
  BillPaymentOption,
  BillPaymentOptions,
} from '../../src/api/types/billPay';
import type {BillerInputType} from '../../src/api/types/home';
import type {CreateLoanResponse, PaymentOption} from '../../src/api/types/loanOffer';
import {assertNumber, findBiller, priceOf} from '../bills/billers';
import {
  billOfLoan,
  findBill,
  type Bill as OpenBill,
  openBill,
  owedOn,
  paidBy,
} from '../bills/bills';
import {hasCredit} from '../home/credit';
import {describeConfirmation} from '../ledger/describe';
import {accountOf, confirmLoan, draftLoan, planOptions} from '../ledger/ledger';
import {centsOf, formatMoney, toDisplayableAmount, toMoney} from '../ledger/money';
import {payNow} from '../ledger/plans';
import {type Call, get, post, put, Refusal, refuse} from '../operation';
import type {User} from '../users';

const ROUND_AMOUNTS = [100_00, 200_00, 300_00, 500_00];

/** Describes a bill, with the amounts that the user can pay. */
export function describeBill(user: User, bill: OpenBill): Bill {
  const {biller, productUuid, uuid} = bill;
  const described = {uuid, currencyCode: 'MXN'};
  switch (biller.charge) {
    case 'any amount':
      return described;
    case 'round amounts':
      return {...described, availableAmounts: ROUND_AMOUNTS.map(toDisplayableAmount)};
    case 'price':
      return {
        ...described,
        singleAvailableAmount: toMoney(priceOf(biller, productUuid)),
        skipAvailableAmountSelection: true,
        isQuantitySelectionAvailable: biller.category === 'Regalos',
      };
    default: {
      const owed = owedOn(user, bill);
      return {
        ...described,
        balance: toDisplayableAmount(owed),
        canCheckBalance: true,
        supportsPartialPayment: biller.charge === 'part of bill' && owed > 0,
      };
    }
  }
}

/** Returns the bill for an account number. The amount due may be zero. */
function createBill({user, body}: Call): Bill {
  const productUuid = String(body.productUuid);
  const accountId = String(body.accountId);
  const inputType = body.inputType as BillerInputType;
  const biller = findBiller(productUuid);
  assertNumber(biller, accountId, inputType);
  const bill = openBill(user, {biller, productUuid, accountId, inputType});
  return describeBill(user, bill);
}

const refusePaidBill = () => refuse(400, {message: 'Ese recibo ya está pagado.'});

/** Rejects the request if another loan has already paid the bill. */
function assertUnpaid(user: User, bill: OpenBill, loanUuid?: string) {
  const payment = paidBy(user, bill);
  if (payment && payment.uuid !== loanUuid) {
    refusePaidBill();
  }
}

/** Adds a dialog in which the user agrees that a debit card will be charged for each instalment. */
const withConsent = (option: PaymentOption): BillPaymentOption => ({
  ...option,
  confirmationContainer: option.isAutopayRequired
    ? {
        description: 'Cobraremos cada pago a tu tarjeta de débito el día en que vence.',
        confirmationLabel: 'Aceptar',
        cancellationLabel: 'Elegir otro plan',
      }
    : null,
});

/** Returns the option to pay the whole amount today by debit card, without credit. */
function offerToPayNow(user: User, cents: number): BillPaymentOption[] {
  return planOptions(user, cents, [payNow]).map(option => ({
    ...option,
    title: `Pagar ${formatMoney(cents)} hoy`,
    subtitle: 'Con tu tarjeta de débito',
    tabInstallmentLabel: 'Hoy',
    installments: 0,
  }));
}

function offerPlans({user, ids, query}: Call): BillPaymentOptions {
  const bill = findBill(user, ids.billUuid);
  const {biller} = bill;
  assertUnpaid(user, bill);
  if (describeBill(user, bill).balance?.amount.amountE5 === 0) {
    refusePaidBill();
  }
  const cents = centsOf({amountE5: query.amountE5}) * Number(query.quantity);
  const owed = owedOn(user, bill);
  if (biller.charge === 'part of bill' && cents > owed) {
    throw new Refusal(400, {
      message: `Debes ${formatMoney(owed)} en total. Elige un monto menor.`,
    });
  }
  const [payNowOption] = offerToPayNow(user, cents);
  if (!hasCredit(user)) {
    return {paymentOptions: payNowOption ? [payNowOption] : []};
  }
  return {
    paymentOptions: planOptions(user, cents).map(withConsent),
    paymentTypeSelectionContainer:
      biller.charge === 'price'
        ? {
            payLaterContainer: {title: 'Pagar después', subtitle: 'Elige en cuántos pagos'},
            payNowContainer: {
              title: 'Pagar hoy',
              subtitle: 'Con tu tarjeta de débito',
              badges: [{type: 'PROMO_ZERO_APR', text: 'Sin comisión'}],
            },
            payNowOption,
          }
        : null,
  };
}

function draftBillLoan({user, body}: Call): CreateLoanResponse {
  const bill = findBill(user, body.billUuid);
  assertUnpaid(user, bill);
  const {icon, title} = bill.biller.product;
  const loanInfo = draftLoan(user, String(body.repaymentOptionUuid), {
    title: `${title}, ${bill.accountId}`,
    icon,
  });
  bill.loanUuids.push(loanInfo.loanUuid);
  return {loanInfo};
}

function payBill({user, body}: Call): BillPayLoanConfirmation {
  const {cardUuid, loanUuid} = body;
  const bill = billOfLoan(user, String(loanUuid));
  if (bill) {
    assertUnpaid(user, bill, String(loanUuid));
  }
  const isSold = bill?.biller.charge === 'price';
  const confirmed = confirmLoan(user, String(loanUuid), {cardUuid, canAskBank: true});
  return {
    ...describeConfirmation(accountOf(user), confirmed.loan),
    ...(confirmed.loan.plan === payNow && {installments: 0, firstDueDate: ''}),
    confirmationMessage: isSold ? 'Tu compra va en camino.' : 'Tu recibo está pagado.',
    beneficiaryAccountId: bill?.accountId ?? '',
    threeDSecureDetails: confirmed.threeDSecureDetails,
  };
}

export const operations = [
  post('bills', createBill),
  get('bills/payment-options/:billUuid', offerPlans),
  post('billpay-loan', draftBillLoan),
  put('billpay-loan', payBill),
];

export const english = {
  'Ese servicio ya no está.': 'That service is gone.',
  'Elige un monto.': 'Choose an amount.',
  'A ese número le faltan o le sobran dígitos. Revísalo.':
    'That number is too short or too long. Check it.',
  'No encontramos ese número. Revísalo en tu recibo.':
    "We can't find that number. Check it on your bill.",
  'Ese recibo ya está pagado.': 'That bill is paid already.',
  'No encontramos ese recibo.': "We can't find that bill.",
  'Cobraremos cada pago a tu tarjeta de débito el día en que vence.':
    'We will charge each payment to your debit card on the day it is due.',
  Aceptar: 'Accept',
  'Elegir otro plan': 'Choose another plan',
  'Pagar {} hoy': 'Pay {} today',
  'Con tu tarjeta de débito': 'With your debit card',
  Hoy: 'Today',
  'Pagar después': 'Pay later',
  'Elige en cuántos pagos': 'Choose in how many payments',
  'Pagar hoy': 'Pay today',
  'Tu compra va en camino.': 'Your purchase is on its way.',
  'Tu recibo está pagado.': 'Your bill is paid.',
};
