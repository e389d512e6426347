import {randomUUID} from 'node:crypto';
import type {AddressMX} from '../../src/api/types/address';
import type {StatementDue, UseEverywhereStatement} from '../../src/api/types/payments';
import type {
  BatchFinancingOffer,
  CreateBatchLoanResponse,
  PaymentOptionsResponse,
  RecentStatements,
  UseEverywhereCard,
  UseEverywhereDetails,
} from '../../src/api/types/useEverywhere';
import {
  cardAccountOf,
  describeShipping,
  makeCard,
  makeOrder,
  makeUpNumber,
} from '../everywhere/cards';
import {
  describeOverview,
  describeStatement,
  describeStatementDue,
  describeTransaction,
  formatCycle,
  openStatement,
  summarizeStatement,
} from '../everywhere/describe';
import {
  addRecentPurchases,
  canBeFinanced,
  isPending,
  owedFor,
  purchasesOf,
  type Statement,
} from '../everywhere/purchases';
import {availableCredit, balanceOf, type Loan} from '../ledger/account';
import {formatDate, formatDueDate, today} from '../ledger/calendar';
import {storeDocument} from '../ledger/contract';
import {accountOf, confirmLoan, draftLoan, planOptions} from '../ledger/ledger';
import {toDisplayValue, toLabelValuePair, toMoney} from '../ledger/money';
import {plansWithoutCard} from '../ledger/plans';
import {type Call, get, post, put, Refusal, refuse} from '../operation';
import {nameOf, perUser, type User} from '../users';
import {describeLateFees} from './loans';
import {statusOf} from './session';

const CONTRACT = [
  'CONTRATO DE LA TARJETA TAVU',
  '',
  '1. La tarjeta usa el crédito que el cliente tiene en Tavu, y no cuesta nada.',
  '',
  '2. Las compras de cada periodo de 30 días se pagan juntas, a más tardar 18 días después de su corte.',
  '',
  '3. El cliente puede pasar sus compras a un plan de pagos. La app muestra antes lo que cuesta.',
  '',
  '4. El cliente puede congelar su tarjeta cuando quiera, y pedir una nueva.',
  '',
  'Este documento es de prueba: lo hizo el servidor local y no obliga a nadie.',
];

const describeContract = ({user}: Call) => ({
  isAlreadySigned: cardAccountOf(user).hasSigned,
  contractUrl: storeDocument(user.uuid, [...CONTRACT, '', `Cliente: ${nameOf(user)}`]),
});

function openAccount({user}: Call) {
  if (statusOf(user) !== 'APPROVED') {
    throw new Refusal(400, {message: 'Podrás tener tu tarjeta cuando aprobemos tu crédito.'});
  }
  cardAccountOf(user).hasSigned = true;
}

/** Creates the virtual card. A repeated request returns the same card. */
function createVirtualCard({user}: Call) {
  const cards = cardAccountOf(user);
  if (!cards.hasSigned) {
    throw new Refusal(400, {message: 'Acepta antes el contrato de tu tarjeta.'});
  }
  if (!cards.virtualCard) {
    cards.virtualCard = makeCard(user, makeUpNumber());
    addRecentPurchases(accountOf(user), cards.statements);
  }
}

function describeDetails({user}: Call): UseEverywhereDetails {
  const {virtualCard = null, physicalCard = null, order, statements} = cardAccountOf(user);
  const account = accountOf(user);
  const purchases = purchasesOf(account);
  const pending = purchases.filter(isPending);
  return {
    virtualCard,
    physicalCard,
    canOrderPhysicalCard: virtualCard !== null,
    cardShippingInfoContainer: order ? describeShipping(order) : null,
    balance: toLabelValuePair('Saldo', owedFor(purchases) - owedFor(pending)),
    processing: toLabelValuePair('Pendiente', owedFor(pending)),
    creditAvailable: toLabelValuePair('Disponible', availableCredit(account)),
    amountDue: toLabelValuePair('Por pagar', owedFor(purchasesOf(account, statements[1]))),
    positiveBalanceContainer: null,
  };
}

function cardOf({user, ids}: Call): UseEverywhereCard {
  const {virtualCard, physicalCard} = cardAccountOf(user);
  return (
    [virtualCard, physicalCard].find(card => card?.key === ids.key) ??
    refuse(404, {message: 'Esa tarjeta ya no está.'})
  );
}

/**
 * Replaces a virtual card at once. A physical card is only removed, and the user has to order another one.
 */
function replaceCard(call: Call) {
  const cards = cardAccountOf(call.user);
  if (cardOf(call) === cards.virtualCard) {
    cards.virtualCard = makeCard(call.user, makeUpNumber());
  } else {
    cards.physicalCard = undefined;
  }
}

const namesOnCard = ({firstName, lastName}: User): string[] =>
  firstName.split(' ').flatMap(first => lastName.split(' ').map(last => `${first} ${last}`));

function readPin(pin: unknown): string {
  if (!/^\d{4}$/.test(String(pin))) {
    throw new Refusal(400, {message: 'El NIP de tu tarjeta tiene 4 números.'});
  }
  return String(pin);
}

function orderPhysicalCard({user, body}: Call) {
  const cards = cardAccountOf(user);
  if (cards.order || cards.physicalCard) {
    throw new Refusal(400, {message: 'Ya pediste tu tarjeta física.'});
  }
  const {firstName, lastName = ''} = body.potentialNameOnCard as Record<string, string>;
  const {street, ...address} = body.address as AddressMX;
  if (!street) {
    throw new Refusal(400, {message: 'Elige a dónde enviamos tu tarjeta.'});
  }
  cards.order = makeOrder({
    name: `${firstName} ${lastName}`.trim(),
    pin: readPin(body.pin),
    address: {street, ...address},
  });
}

const WRONG_NUMBER = /0000$/;

function activatePhysicalCard({user, body}: Call) {
  const cards = cardAccountOf(user);
  const number = String(body.cardNumber);
  if (!cards.order || !/^\d{16}$/.test(number) || WRONG_NUMBER.test(number)) {
    throw new Refusal(400, {message: 'Ese número no es el de tu tarjeta. Revísalo.'});
  }
  const {name, pin} = cards.order;
  cards.physicalCard = makeCard(user, number, {name, pin});
  cards.order = undefined;
}

function changePin({user, body}: Call) {
  const {physicalCard} = cardAccountOf(user);
  const card = physicalCard ?? refuse(400, {message: 'Activa antes tu tarjeta física.'});
  card.pin = readPin(body.pin);
}

const statementOf = ({user, ids}: Call): Statement =>
  cardAccountOf(user).statements.find(({uuid}) => uuid === ids.uuid) ??
  refuse(404, {message: 'No encontramos ese estado de cuenta.'});

function listStatements({user}: Call): RecentStatements {
  const account = accountOf(user);
  const {statements} = cardAccountOf(user);
  return {
    seeAll: {actionType: 'SEE_ALL_UE_STATEMENT'},
    currentStatement: summarizeStatement(account, statements[0]),
    pastStatement: summarizeStatement(account, statements[1]),
    datedStatementRows: statements.map(statement => ({
      date: `Corte: ${formatDate(statement.end)}`,
      rows: [
        {
          key: statement.uuid,
          formattedCyclePoles: formatCycle(statement),
          onDisplayPress: openStatement(statement),
          cta: openStatement(statement),
        },
      ],
    })),
  };
}

/** Describes the card's statements for the payments tab. */
function describeDue({user}: Call): UseEverywhereStatement {
  const account = accountOf(user);
  const describe = (title: string, statement: Statement): StatementDue => {
    const cents = owedFor(purchasesOf(account, statement));
    const isOverdue = cents > 0 && statement.dueAt < today();
    return {
      key: statement.uuid,
      title,
      formattedDate: formatDueDate(statement.dueAt).join(' '),
      isOverdue,
      amountDue: {...toDisplayValue(cents), greaterThanZero: cents > 0},
    };
  };
  const [current, past] = cardAccountOf(user).statements;
  return {
    currentStatement: describe('Periodo actual', current),
    pastStatement: describe('Periodo anterior', past),
  };
}

const purchaseOf = (user: User, uuid: unknown): Loan =>
  purchasesOf(accountOf(user)).find(purchase => purchase.uuid === uuid) ??
  refuse(404, {message: 'No encontramos esa compra.'});

const checkoutsOf = perUser(() => new Map<string, Loan[]>());

/** The plans for paying a purchase in instalments. Plans with a single payment are left out. */
const FINANCING_PLANS = plansWithoutCard.filter(({payments}) => payments > 1);

function offerPlans(user: User, purchases: Loan[]): PaymentOptionsResponse {
  if (purchases.length === 0 || !purchases.every(canBeFinanced)) {
    throw new Refusal(400, {message: 'Esa compra ya no se puede financiar.'});
  }
  const checkoutToken = randomUUID();
  checkoutsOf(user).set(checkoutToken, purchases);
  const paymentOptions = planOptions(user, owedFor(purchases), FINANCING_PLANS);
  return {checkoutToken, paymentOptions};
}

function offerPlansForOne({user, ids}: Call): PaymentOptionsResponse {
  const purchase = purchaseOf(user, ids.uuid);
  return {...offerPlans(user, [purchase]), orderAmount: balanceOf(purchase) / 100};
}

function draftFinancing({user, body}: Call) {
  const finances =
    checkoutsOf(user).get(String(body.checkoutToken)) ??
    refuse(404, {message: 'Esa compra ya no está. Empieza de nuevo.'});
  const title = finances.length === 1 ? (finances[0]?.title ?? '') : 'Compras con tu tarjeta';
  const icon = finances.length === 1 ? finances[0]?.icon : undefined;
  return draftLoan(user, String(body.repaymentOptionUuid), {title, icon, finances});
}

function offerBatch(call: Call): BatchFinancingOffer {
  const purchases = purchasesOf(accountOf(call.user), statementOf(call)).filter(canBeFinanced);
  return {
    bannerText: 'Elige tus compras y págalas juntas, en un solo plan.',
    transactions: purchases.map(purchase => ({
      uuid: purchase.uuid,
      date: formatDate(purchase.madeAt),
      title: purchase.title,
      amount: toMoney(balanceOf(purchase)),
    })),
  };
}

function draftBatch(call: Call): CreateBatchLoanResponse {
  const {loanUuid, viewContractAction, ...loanInfo} = draftFinancing(call);
  const contract = viewContractAction && {
    title: 'Contrato',
    subtitle: 'Vale para todas estas compras',
    action: {type: 'OPEN_URL', ...viewContractAction},
  };
  return {
    batchTransactionUuid: loanUuid,
    loanInfo: {...loanInfo, contractsDetails: contract ? [contract] : []},
  };
}

function confirmBatch({user, body}: Call) {
  const {loan} = confirmLoan(user, String(body.batchTransactionUuid));
  return {
    amountDetails: {label: 'Monto', value: toDisplayValue(loan.amount).displayValue},
    dueDateDetails: {
      label: 'Primer pago',
      value: formatDate(loan.instalments[0]?.dueAt ?? today()),
    },
  };
}

export const operations = [
  get('use-everywhere/contract', describeContract),
  post('use-everywhere/account', openAccount),
  post('use-everywhere/virtual-card', createVirtualCard),
  get('user/use-everywhere/details', describeDetails),

  put('use-everywhere/card/:key/lock', call => {
    cardOf(call).isLocked = true;
  }),
  put('use-everywhere/card/:key/unlock', call => {
    cardOf(call).isLocked = false;
  }),
  put('use-everywhere/card/:key/request', replaceCard),
  post('provision/:key/response', call => {
    cardOf(call).isTokenized = true;
  }),

  get('use-everywhere/physical-card/potential-cardholder-names', ({user}) => ({
    names: namesOnCard(user),
  })),
  post('use-everywhere/physical-card/order', orderPhysicalCard),
  put('use-everywhere/physical-card/activate', activatePhysicalCard),
  put('use-everywhere/physical-card/change-pin', changePin),

  get('use-everywhere/transactions/overview', ({user}) => describeOverview(accountOf(user))),
  get('use-everywhere/transaction/details/:uuid', ({user, ids}) =>
    describeTransaction(
      accountOf(user),
      purchaseOf(user, ids.uuid),
      cardAccountOf(user).virtualCard?.cardNumber.value.slice(-4),
    ),
  ),

  get('use-everywhere/statements/overview', listStatements),
  get('use-everywhere/statement-details/:uuid', call =>
    describeStatement(accountOf(call.user), statementOf(call)),
  ),
  get('use-everywhere/statement-details/:uuid/v2', call => ({
    ...describeStatementDue(accountOf(call.user), statementOf(call)),
    lateFeeContainer: describeLateFees(),
  })),
  get('v2/app/repayment/use-everywhere-statement', describeDue),

  get('use-everywhere/transaction/:uuid/payment-options', offerPlansForOne),
  post('use-everywhere-loan', call => ({loanInfo: draftFinancing(call)})),
  put('use-everywhere-loan', ({user, body}) => {
    confirmLoan(user, String(body.loanUuid));
  }),
  get('use-everywhere/statement-details/:uuid/finance', offerBatch),
  post('use-everywhere/batch/payment-options', ({user, body}) =>
    offerPlans(
      user,
      (body.transactionUuids as string[]).map(uuid => purchaseOf(user, uuid)),
    ),
  ),
  post('use-everywhere-loan/batch', draftBatch),
  put('use-everywhere-loan/batch', confirmBatch),
];

export const english = {
  'Podrás tener tu tarjeta cuando aprobemos tu crédito.':
    "You'll be able to get your card once your credit is approved.",
  'Acepta antes el contrato de tu tarjeta.': "Accept your card's contract first.",
  'Esa tarjeta ya no está.': 'That card is gone.',
  'El NIP de tu tarjeta tiene {} números.': "Your card's PIN has {} digits.",
  'Ya pediste tu tarjeta física.': 'You have ordered your physical card already.',
  'Elige a dónde enviamos tu tarjeta.': 'Choose where we send your card.',
  'Ese número no es el de tu tarjeta. Revísalo.': "That isn't your card's number. Check it.",
  'Activa antes tu tarjeta física.': 'Activate your physical card first.',
  'No encontramos ese estado de cuenta.': "We can't find that statement.",
  'Esa compra ya no se puede financiar.': 'That purchase can no longer be financed.',

  Saldo: 'Balance',
  Pendiente: 'Pending',
  Disponible: 'Available',
  'Activar tarjeta': 'Activate card',
  'Ver entrega': 'See delivery',
  'Llegó el': 'Arrived on',
  'Llega el': 'Arrives on',
  'En camino': 'On its way',
  'Dirección de envío': 'Shipping address',
  'Número de guía': 'Tracking number',

  'Ver plan': 'See plan',
  Financiar: 'Finance',
  'Pago recibido': 'Payment received',
  'Tipo de comercio': 'Kind of shop',
  Estado: 'Status',
  '{}, {}:{}': '{}, {}:{}',
  Tarjeta: 'Card',
  'Código de la transacción': 'Transaction code',

  Actual: 'Current',
  Vencido: 'Overdue',
  Pagado: 'Paid',
  'Ver estado de cuenta': 'See statement',
  'Estado de cuenta': 'Statement',
  'Fecha límite': 'Due date',
  'Vence el {}': 'Due on {}',
  'Vence hoy': 'Due today',
  'Venció el {}': 'Was due on {}',
  'Paga menos cada quincena': 'Pay less every two weeks',
  '{} - {}': '{} - {}',
  'Corte: {}': 'Closed: {}',
  'Saldo inicial': 'Opening balance',
  'Pagos y compras financiadas': 'Payments and financed purchases',
  Compras: 'Purchases',
  'Tu pago': 'Your payment',
  'Periodo actual': 'Current period',
  'Periodo anterior': 'Previous period',

  'Compras con tu tarjeta': 'Purchases with your card',
  'Elige tus compras y págalas juntas, en un solo plan.':
    'Choose your purchases and pay for them together, in one single plan.',
  Contrato: 'Contract',
  'Vale para todas estas compras': 'For all of these purchases',
  'Primer pago': 'First payment',
};
