import type {
  AvailableBillers,
  BillerProductToRemind,
  BillPayReminders,
  BillsToPay,
  BillToPay,
} from '../../src/api/types/billPay';
import type {BillerInputType} from '../../src/api/types/home';
import {assertNumber, billers, findBiller} from '../bills/billers';
import {
  addReminder,
  type Bill,
  billsOf,
  owedOn,
  paidBy,
  type Reminder,
  remindersOf,
  removeReminder,
} from '../bills/bills';
import {dayAfter, formatDate, today} from '../ledger/calendar';
import {toDisplayValue} from '../ledger/money';
import {type Call, del, get, post} from '../operation';
import type {User} from '../users';
import {describeBill} from './bills';

const DAYS_TO_PAY = 9;
/** How long the biller takes to process a payment. */
const PROCESSING_MS = 10_000;

/** Lists the billers that send bills. Billers that only sell top-ups or vouchers are left out. */
const offerBillers = (): AvailableBillers => ({
  billerProducts: billers
    .filter(({charge}) => charge === 'whole bill' || charge === 'part of bill')
    .map(({category, product}) => ({
      ...product,
      thumbnail: product.icon,
      category: {displayName: category},
    })),
});

const describeReminder = ({
  accountId,
  biller: {product},
  uuid,
}: Reminder): BillerProductToRemind => ({
  uuid,
  accountId,
  billerProduct: {title: product.title, thumbnail: product.icon, product},
});

function describeBillToPay(user: User, reminder: Reminder, bill: Bill): BillToPay {
  const loan = paidBy(user, bill);
  const common = {
    bill: describeBill(user, bill),
    billerProductToRemind: describeReminder(reminder),
  };
  if (!loan) {
    const dueAt = dayAfter(today(), DAYS_TO_PAY);
    return {
      ...common,
      status: 'CREATED',
      dueAt: dueAt.toISOString(),
      dueAtFormatted: formatDate(dueAt),
      formattedAmount: toDisplayValue(owedOn(user, bill)),
    };
  }
  const {amount, madeAt, reference, uuid} = loan;
  const date = formatDate(madeAt);
  return {
    ...common,
    status: Date.now() - madeAt.getTime() < PROCESSING_MS ? 'PROCESSING' : 'PAID',
    dueAt: madeAt.toISOString(),
    dueAtFormatted: date,
    paidAt: madeAt.toISOString(),
    paidAtFormatted: date,
    formattedAmount: toDisplayValue(amount),
    billPayment: {uuid, createdAtFormatted: date, transactionId: reference},
  };
}

const listBills = ({user}: Call): BillsToPay => ({
  billsToPay: remindersOf(user).flatMap(reminder =>
    billsOf(user, reminder).map(bill => describeBillToPay(user, reminder, bill)),
  ),
});

function saveBiller({user, body}: Call) {
  const productUuid = String(body.billerProductUuid);
  const accountId = String(body.accountId);
  const inputType = body.accountIdType as BillerInputType;
  const biller = findBiller(productUuid);
  assertNumber(biller, accountId, inputType);
  addReminder(user, {biller, productUuid, accountId, inputType});
}

export const operations = [
  get('bill-pay-hub/biller-products/available', offerBillers),
  get(
    'bill-pay-hub/biller-products/to-remind',
    ({user}): BillPayReminders => ({
      billerProductsToRemind: remindersOf(user).map(describeReminder),
    }),
  ),
  post('bill-pay-hub/biller-products/to-remind', saveBiller),
  del('bill-pay-hub/biller-products/to-remind/:uuid', ({user, ids}) =>
    removeReminder(user, ids.uuid),
  ),
  get('bill-pay-hub/bills-to-pay', listBills),
];
