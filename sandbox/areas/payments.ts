import type {
  LateFeeProtectionDetails,
  PaymentDetails,
  PaymentHeader,
  PaymentRow,
  RepaymentOption,
  Transaction,
  TransactionPage,
  UpcomingPayments,
} from '../../src/api/types/payments';
import {
  type Account,
  debtOf,
  isOverdue,
  lateFeeOwedOn,
  owedOn,
  type Payment,
  type PaymentPart,
  recordPayment,
  sum,
  type UnpaidInstalment,
  unpaidInstalmentsOf,
} from '../ledger/account';
import {formatDate, formatDueDate, today} from '../ledger/calendar';
import {clabeOf} from '../ledger/clabe';
import {describeCard, productIconOf} from '../ledger/describe';
import {lateFees} from '../ledger/lateFees';
import {accountOf, cardOf} from '../ledger/ledger';
import {centsOf, formatMoney, toDisplayValue, toShownAmount} from '../ledger/money';
import {centsOfDues, nextPaymentOf} from '../ledger/summary';
import {type Call, get, post, refuse} from '../operation';
import {findUser, nameOf} from '../users';

/** Groups the unpaid instalments by due date. Those due on the same day make up one payment. */
function duePaymentsOf(account: Account): Map<string, UnpaidInstalment[]> {
  const payments = new Map<string, UnpaidInstalment[]>();
  for (const due of unpaidInstalmentsOf(account)) {
    const key = String(due.instalment.dueAt.getTime());
    payments.set(key, [...(payments.get(key) ?? []), due]);
  }
  return payments;
}

function describeDuePayment([key, dues]: [string, UnpaidInstalment[]]): PaymentRow {
  const isLate = Number(key) < today().getTime();
  const [dateTitle, dateValue] = formatDueDate(new Date(Number(key)));
  return {
    key,
    dateTitle,
    dateValue,
    amountTitle: 'Monto',
    amountValue: toDisplayValue(centsOfDues(dues)),
    overdue: isLate,
    isOverdue: isLate,
  };
}

function repaymentOptionsOf(account: Account): RepaymentOption[] {
  const next = nextPaymentOf(account);
  if (!next) {
    return [];
  }
  const dueDate = formatDate(next.dueAt);
  const option = (id: RepaymentOption['id'], cents: number) => ({
    id,
    displayAmount: formatMoney(cents),
    dueDate,
  });
  return [
    ...(next.isLate ? [option('OVERDUE', next.cents)] : []),
    option('UPCOMING', next.cents),
    option('REMAINING', debtOf(account)),
  ];
}

function describeUpcoming({user}: Call): UpcomingPayments {
  const account = accountOf(user);
  return {
    payments: [...duePaymentsOf(account)].map(describeDuePayment),
    repaymentOptions: repaymentOptionsOf(account),
  };
}

const paidIn = ({parts}: Payment): number => sum(parts, ({cents}) => cents);

const describePastPayment = (payment: Payment): PaymentRow => ({
  key: payment.key,
  dateTitle: 'Pagado el',
  dateValue: formatDate(payment.paidAt),
  amountTitle: 'Monto',
  amountValue: toDisplayValue(paidIn(payment)),
  paymentMethod: payment.method,
});

/** Lists how much of a payment goes to each loan. Late fees have their own lines. */
const describeParts = (parts: PaymentPart[]): PaymentDetails['section']['payments'] =>
  parts.flatMap(({loan, instalment, cents, lateFee}) => {
    const number = loan.instalments.indexOf(instalment) + 1;
    const describe = (title: string, amount: number) => ({
      key: `${loan.uuid} ${number} ${title}`,
      title,
      subtitle: `Pago ${number} de ${loan.instalments.length}`,
      amount: toDisplayValue(amount),
      appProductIcon: productIconOf(loan),
      onPress: {type: 'GO_TO_LOAN_DETAILS', label: 'Ver detalles', payload: loan.uuid},
    });
    return [
      ...(cents > lateFee ? [describe(loan.title, cents - lateFee)] : []),
      ...(lateFee > 0 ? [describe('Cargo por atraso', lateFee)] : []),
    ];
  });

const partOwed = (due: UnpaidInstalment): PaymentPart => ({
  ...due,
  cents: owedOn(due.instalment),
  lateFee: lateFeeOwedOn(due.instalment),
});

function describeUpcomingDetails({user, ids}: Call): PaymentDetails {
  const {key = ''} = ids;
  const dues =
    duePaymentsOf(accountOf(user)).get(key) ??
    refuse(404, {message: 'Ese pago ya no está pendiente.'});
  const {dateTitle, dateValue, amountTitle, amountValue} = describeDuePayment([key, dues]);
  return {
    overview: {dateLabel: dateTitle, dateValue, amountLabel: amountTitle, amountValue},
    section: {
      title: 'Este pago incluye',
      payments: describeParts(dues.map(partOwed)),
    },
  };
}

function describePastDetails({user, ids}: Call): PaymentDetails {
  const payment =
    accountOf(user).payments.find(({key}) => key === ids.key) ??
    refuse(404, {message: 'No encontramos ese pago.'});
  const {dateTitle, dateValue, amountTitle, amountValue} = describePastPayment(payment);
  return {
    header: {dateLabel: dateTitle, dateValue, amountLabel: amountTitle, amountValue},
    section: {title: 'Este pago incluyó', payments: describeParts(payment.parts)},
  };
}

const TRANSACTIONS_ON_PAGE = 10;

/** Lists the account's purchases and payments, the latest first. */
const transactionsOf = ({loans, payments}: Account): Transaction[] =>
  [
    ...loans.map(({uuid, title, madeAt, amount}) => ({uuid, title, at: madeAt, cents: amount})),
    ...payments.map(payment => ({
      uuid: payment.key,
      title: 'Pago',
      at: payment.paidAt,
      cents: paidIn(payment),
    })),
  ]
    .sort((a, b) => b.at.getTime() - a.at.getTime())
    .map(({uuid, title, at, cents}) => ({
      uuid,
      title,
      date: formatDate(at),
      amount: toDisplayValue(cents),
    }));

/** Returns a page of transactions. It starts after the transaction whose uuid is the cursor. */
function describeTransactions({user, query}: Call): TransactionPage {
  const all = transactionsOf(accountOf(user));
  const start = all.findIndex(({uuid}) => uuid === query.cursor) + 1;
  const transactions = all.slice(start, start + TRANSACTIONS_ON_PAGE);
  const hasNext = start + TRANSACTIONS_ON_PAGE < all.length;
  return {transactions, hasNext, nextCursor: hasNext ? transactions.at(-1)?.uuid : null};
}

/** Describes the next payment: in `notice` if it is late, otherwise in `header`. */
function describeNextPayment(account: Account): Pick<PaymentHeader, 'header' | 'notice'> {
  const next = nextPaymentOf(account);
  if (!next) {
    return {header: null, notice: null};
  }
  const amount = toShownAmount(next.cents);
  const dateValue = formatDate(next.dueAt);
  if (next.isLate) {
    const notice = {
      title: 'Ponte al día con tus pagos',
      subtitle: `Debes ${amount.displayValue}, con atraso desde el ${dateValue}.`,
      footer:
        next.lateFee > 0 ? `Incluye ${formatMoney(next.lateFee)} en cargos por atraso.` : null,
      action: {type: 'REPAY_LOAN', label: 'Pagar ahora'},
      dateValue,
      amountValueDisplayable: amount,
    };
    return {header: null, notice};
  }
  const header = {
    dateLabel: 'Próximo pago',
    dateValue,
    amountLabel: 'Monto',
    amountValue: toDisplayValue(next.cents),
    amountValueDisplayable: amount,
    action: {type: 'REPAY_LOAN', label: 'Pagar'},
  };
  return {header, notice: null};
}

function describeHowToPay({user}: Call): PaymentHeader {
  const account = accountOf(user);
  const overdue = centsOfDues(
    unpaidInstalmentsOf(account).filter(({instalment}) => isOverdue(instalment)),
  );
  return {
    ...describeNextPayment(account),
    totalDue: toShownAmount(debtOf(account)),
    totalOverdue: overdue > 0 ? toShownAmount(overdue) : null,
    speiRepaymentDetails: {
      clabe: clabeOf(user),
      bank: 'STP',
      accountName: nameOf(user),
    },
    cards: account.cards.map(describeCard),
    validPaymentOptions: ['spei', 'card'],
  };
}

function describeProtection({user}: Call): LateFeeProtectionDetails {
  const {cards, protectionCardUuid} = accountOf(user);
  const card = cards.find(({uuid}) => uuid === protectionCardUuid);
  return {
    description:
      'Si olvidas un pago, lo cobramos a tu tarjeta el día en que vence. Así nunca pagas un cargo por atraso.',
    lateFeesAvoidedContainer: {
      title: 'Cargos por atraso evitados',
      // Always zero, because no payment becomes late while the sandbox runs.
      feesAvoided: {display: toDisplayValue(0)},
    },
    isEnabled: Boolean(card),
    selectedCard: card && describeCard(card),
    optOutAlert: {
      title: '¿Quitar la protección?',
      description: `Un pago que llega tarde cuesta hasta ${formatMoney(lateFees.at(-1)?.cents ?? 0)} más.`,
      dismissLabel: 'Conservarla',
      actionLabel: 'Quitarla',
    },
  };
}

export const operations = [
  get('v2/app/repayment/upcoming-payments', describeUpcoming),

  get('v2/app/repayment/past-payments', ({user}) => ({
    pastPayments: accountOf(user).payments.map(describePastPayment),
  })),

  get('v2/app/repayment/make-payment-details', describeHowToPay),

  get('loan/upcoming-payment/:key', describeUpcomingDetails),

  get('loan/past-payment/:key', describePastDetails),

  get('transactions', describeTransactions),

  get('v2/app/late-fee-protection', describeProtection),

  post('late-fee-protection/opt-in', ({user, body}) => {
    accountOf(user).protectionCardUuid = cardOf(user, body.cardUuid).uuid;
  }),

  post('late-fee-protection/opt-out', ({user}) => {
    accountOf(user).protectionCardUuid = undefined;
  }),

  /** Simulates a payment by bank transfer. */
  post(
    'sandbox/transfers',
    ({body}) => {
      const user = findUser(String(body.phone)) ?? refuse(404);
      recordPayment(accountOf(user), centsOf({amountE5: Number(body.pesos) * 100_000}), 'SPEI');
    },
    'NONE',
  ),
];

export {english} from '../ledger/english';
