import type {ServerAction} from '../../src/api/types/serverAction';
import type {
  CardTransactionDetails,
  DatedTransactions,
  StatementDetails,
  StatementDetailsV2,
  StatementSummary,
  StatementType,
  UseEverywhereTransaction,
} from '../../src/api/types/useEverywhere';
import {type Account, type Loan, type Payment, planFor, sum} from '../ledger/account';
import {formatDate, today} from '../ledger/calendar';
import {storeDocument} from '../ledger/contract';
import {formatMoney, toDisplayValue, toLabelValuePair, toMoney} from '../ledger/money';
import {sixPayments, termsOf} from '../ledger/plans';
import {
  canBeFinanced,
  financingOf,
  findShop,
  isPending,
  owedFor,
  purchasesOf,
  type Statement,
} from './purchases';

const formatTime = (date: Date): string =>
  date.toLocaleTimeString('es-MX', {hour: '2-digit', minute: '2-digit', hourCycle: 'h23'});

/**
 * Returns the action that opens a purchase's instalment plan. If the purchase has none, returns the action
 * that offers one, or null if it can't be financed.
 */
function financingAction(account: Account, purchase: Loan): ServerAction | null {
  const loan = financingOf(account, purchase);
  if (loan) {
    return {type: 'GO_TO_LOAN_DETAILS', label: 'Ver plan', payload: loan.uuid};
  }
  return canBeFinanced(purchase)
    ? {type: 'FINANCE_USE_EVERYWHERE_TXN', label: 'Financiar', payload: purchase.uuid}
    : null;
}

type DatedTransaction = UseEverywhereTransaction & {madeAt: Date};

function describePurchase(account: Account, purchase: Loan): DatedTransaction {
  const {uuid, title, amount, madeAt} = purchase;
  const open = {type: 'GO_TO_USE_EVERYWHERE_TXN', label: 'Ver detalles', payload: uuid};
  return {
    key: uuid,
    description: title,
    time: formatTime(madeAt),
    amount: toDisplayValue(amount),
    onDisplayPress: open,
    cta: financingAction(account, purchase) ?? open,
    isVoided: false,
    type: 'VIRTUAL_PURCHASE',
    madeAt,
  };
}

const paidForPurchases = ({parts}: Payment): number =>
  sum(
    parts.filter(({loan}) => loan.isOnStatement),
    ({cents}) => cents,
  );

const describeRepayment = (payment: Payment): DatedTransaction => ({
  key: payment.key,
  description: 'Pago recibido',
  time: formatTime(payment.paidAt),
  amount: toDisplayValue(paidForPurchases(payment)),
  onDisplayPress: {type: 'GO_TO_PAST_PAYMENT', label: 'Ver detalles', payload: payment.key},
  isVoided: false,
  type: 'REPAYMENT',
  madeAt: payment.paidAt,
});

/** Groups transactions by day, the latest day first. */
function groupByDay(transactions: DatedTransaction[]): DatedTransactions[] {
  const days = new Map<string, UseEverywhereTransaction[]>();
  const latestFirst = [...transactions].sort((a, b) => b.madeAt.getTime() - a.madeAt.getTime());
  for (const {madeAt, ...transaction} of latestFirst) {
    const date = formatDate(madeAt);
    days.set(date, [...(days.get(date) ?? []), transaction]);
  }
  return [...days].map(([date, dayTransactions]) => ({date, transactions: dayTransactions}));
}

const describePurchases = (account: Account, purchases: Loan[]) =>
  purchases.map(purchase => describePurchase(account, purchase));

export function describeOverview(account: Account) {
  const purchases = purchasesOf(account);
  const repayments = account.payments.filter(payment => paidForPurchases(payment) > 0);
  return {
    pendingTransactions: groupByDay(describePurchases(account, purchases.filter(isPending))),
    recentTransactions: groupByDay([
      ...describePurchases(
        account,
        purchases.filter(purchase => !isPending(purchase)),
      ),
      ...repayments.map(describeRepayment),
    ]),
  };
}

export function describeTransaction(
  account: Account,
  purchase: Loan,
  lastFour?: string,
): CardTransactionDetails {
  const shop = findShop(purchase.title);
  return {
    merchantDetails: {
      name: {value: purchase.title},
      type: shop && {label: 'Tipo de comercio', value: shop.subtitle ?? ''},
    },
    amount: toDisplayValue(purchase.amount),
    isVoided: false,
    status: {value: isPending(purchase) ? 'PENDING' : 'APPROVED', label: 'Estado'},
    description: {
      label: 'Fecha',
      value: `${formatDate(purchase.madeAt)}, ${formatTime(purchase.madeAt)}`,
    },
    cardLastFour: lastFour ? {label: 'Tarjeta', value: `Tavu *${lastFour}`} : null,
    transactionId: {label: 'Código de la transacción', value: purchase.reference},
    cta: financingAction(account, purchase),
  };
}

export const formatCycle = ({start, end}: Statement): string =>
  `${formatDate(start)} - ${formatDate(end)}`;

function statementTypeOf({end, dueAt}: Statement, balance: number): StatementType {
  if (end >= today()) {
    return 'ACTIVE';
  }
  if (balance === 0) {
    return 'PAID';
  }
  return dueAt < today() ? 'OVERDUE' : 'DUE';
}

const STATUS_LABELS: Record<StatementType, string> = {
  ACTIVE: 'Actual',
  DUE: 'Por pagar',
  OVERDUE: 'Vencido',
  PAID: 'Pagado',
};

export const openStatement = ({uuid}: Statement): ServerAction => ({
  type: 'GO_TO_UE_STATEMENT',
  label: 'Ver estado de cuenta',
  payload: uuid,
});

export function summarizeStatement(account: Account, statement: Statement): StatementSummary {
  const purchases = purchasesOf(account, statement);
  const balance = owedFor(purchases);
  const financeable = owedFor(purchases.filter(canBeFinanced));
  const [firstPayment] = termsOf(
    financeable,
    planFor(account, sixPayments),
    new Date(),
  ).instalments;
  const type = statementTypeOf(statement, balance);
  return {
    uuid: statement.uuid,
    type,
    onPress: openStatement(statement),
    cycleDates: {start: formatDate(statement.start), end: formatDate(statement.end)},
    topLeftContainer: {label: 'Saldo', value: formatMoney(balance)},
    bottomLeftContainer: {label: 'Fecha límite', value: formatDate(statement.dueAt)},
    pillLabel: STATUS_LABELS[type],
    batchFinancingDetails:
      financeable > 0 && firstPayment
        ? {
            title: 'Paga menos cada quincena',
            originalDue: toMoney(financeable),
            batchFinancedDue: toMoney(firstPayment.cents),
            ctaText: 'Financiar',
          }
        : null,
  };
}

export function describeStatement(account: Account, statement: Statement): StatementDetails {
  const purchases = purchasesOf(account, statement);
  const charges = sum(purchases, ({amount}) => amount);
  const fees = sum(purchases, ({instalments}) => sum(instalments, ({lateFee}) => lateFee));
  const balance = owedFor(purchases);
  const lines: [label: string, cents: number][] = [
    ['Saldo inicial', 0],
    ['Pagos y compras financiadas', charges + fees - balance],
    ['Compras', charges],
    ['Cargos por atraso', fees],
  ];
  const [startingBalance, paymentsAndCredits, newCharges, lateFees] = lines.map(line =>
    toLabelValuePair(...line),
  );
  return {
    formattedCycleDates: formatCycle(statement),
    transactions: groupByDay(describePurchases(account, purchases)),
    balance: toLabelValuePair('Saldo', balance),
    pdfLink: {
      value: storeDocument(statement.uuid, [
        'ESTADO DE CUENTA',
        '',
        formatCycle(statement),
        '',
        ...purchases.map(
          ({title, amount, madeAt}) => `${formatDate(madeAt)}: ${title}, ${formatMoney(amount)}`,
        ),
        '',
        ...lines.map(([label, cents]) => `${label}: ${formatMoney(cents)}`),
        `Saldo: ${formatMoney(balance)}`,
      ]),
    },
    startingBalance,
    paymentsAndCredits,
    newCharges,
    fees: lateFees,
  };
}

export function describeStatementDue(
  account: Account,
  statement: Statement,
): Omit<StatementDetailsV2, 'lateFeeContainer'> {
  const balance = owedFor(purchasesOf(account, statement));
  const type = statementTypeOf(statement, balance);
  return {
    overview: {
      title: 'Estado de cuenta',
      dateValue: formatCycle(statement),
      balance: toLabelValuePair('Saldo', balance),
    },
    dueDate: {
      title: 'Tu pago',
      payments: {
        amountDue: toLabelValuePair('Monto', balance),
        date: {label: 'Fecha límite', value: formatDate(statement.dueAt)},
        isOverdue: type === 'OVERDUE',
        isPaid: type === 'PAID',
      },
    },
  };
}
