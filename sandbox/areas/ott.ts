import {randomInt, randomUUID} from 'node:crypto';
import type {Product} from '../../src/api/types/home';
import type {
  BnplLoan,
  CheckoutRequest,
  ExistingLoanBlock,
  MerchantDetails,
  OrderPaymentOptions,
  PreAuthCard,
  VirtualCard,
} from '../../src/api/types/inStore';
import type {LabelledText} from '../../src/api/types/money';
import {allProducts} from '../home/sections';
import {otherShop} from '../home/shops';
import {availableCredit, debtOf, type Loan} from '../ledger/account';
import {dayAfter, sayDate} from '../ledger/calendar';
import {describePlan} from '../ledger/describe';
import {accountOf, confirmLoan, draftLoan, findLoan, planOptions} from '../ledger/ledger';
import {showMoney, shown} from '../ledger/money';
import {plans} from '../ledger/plans';
import {assignRefund} from '../ledger/refunds';
import {type Call, get, post, put, Refusal} from '../operation';
import {nameOf, type Person, perPerson} from '../people';
import {cardsForPages} from '../shop/cards';
import {describeLoan} from './loans';
import {statusOf} from './session';

const SECOND_LOAN = 222_00;
const CARD_FAILS_ONCE = 333_00;
const SHOP_WITH_PENDING_PURCHASE = 'Deportes Jaguar';
const SHOP_WITH_OWN_APP = 'Juguetería Trompo';

interface Checkout {
  merchantUuid: string;
  inStore: boolean;
  cents: number;
  /** Made up by the shop's page where the purchase began, if it did on one. */
  pageKey?: string;
}

interface Order extends Checkout {
  uuid: string;
  loanUuid: string;
  hasCardFailed?: boolean;
}

/** What a person buys with one-time cards. */
const purchasesOf = perPerson(() => ({
  checkouts: new Map<string, Checkout>(),
  orders: [] as Order[],
  hasPendingPurchase: true,
  isCardInWallet: false,
  card: {key: randomUUID(), number: makeCardNumber()},
}));

const makeCardNumber = () =>
  ['5200', ...[1, 2, 3].map(() => String(randomInt(10_000)).padStart(4, '0'))].join(' ');

const findShop = (merchantUuid: string): Product =>
  [...allProducts.values()].find(product => product.merchantUuid === merchantUuid) ?? otherShop;

const titleOf = ({merchantName, title}: Product): string => merchantName ?? title;

const percentOf = (share: number): string => `${Math.round(share * 100)}%`;

const feesByPlan: LabelledText[] = plans
  .filter(({card}) => !card)
  .map(plan => ({
    label: describePlan(1_000_00, plan).tabInstallmentLabel,
    value: percentOf(plan.fee),
  }));

const describePendingPurchase = (shop: Product): ExistingLoanBlock => ({
  title: 'Tienes una compra sin terminar',
  description: 'Creaste una tarjeta y no la usaste. Cancela ese crédito para hacer otra compra.',
  merchantName: titleOf(shop),
  merchantIcon: shop.icon,
  loanOriginated: `Creado el ${sayDate(dayAfter(new Date(), -1))}`,
  loanDetails: {label: 'Monto', value: shown(749_00)},
});

function describeMerchant({ids, person}: Call): MerchantDetails {
  const shop = findShop(ids.merchantUuid ?? '');
  const isBlocked =
    shop.title === SHOP_WITH_PENDING_PURCHASE && purchasesOf(person).hasPendingPurchase;
  const hasOwnApp = shop.title === SHOP_WITH_OWN_APP;
  return {
    appOnly: hasOwnApp,
    deepLinkUrl: hasOwnApp ? shop.url : null,
    existingLoanBlock: isBlocked ? describePendingPurchase(shop) : null,
    blockEntryContainer: null,
    maxInstallmentsLabel: `Hasta ${Math.max(...plans.map(({payments}) => payments))} pagos`,
    badge: shop.badge,
    financingDetails: {
      label: 'Comisión',
      value: `0% a ${percentOf(Math.max(...plans.map(({fee}) => fee)))}`,
    },
    purchasingPower: {
      label: 'Crédito disponible',
      value: shown(availableCredit(accountOf(person))),
    },
    installmentsWithFee: feesByPlan,
    createCardFastFollow: 'Tu tarjeta está lista. Úsala para pagar.',
  };
}

function createCheckout({body, person}: Call) {
  const {isInStoreTTP = false, merchantUuid, order} = body as unknown as CheckoutRequest;
  const cents = Number(order.totalAmount.amount);
  if (!(cents > 0)) {
    throw new Refusal(400, {message: 'Escribe un monto mayor que $0.00.'});
  }
  const available = availableCredit(accountOf(person));
  if (cents > available && statusOf(person) === 'APPROVED') {
    throw new Refusal(400, {
      message: `Tu crédito disponible es de ${showMoney(available)}. Elige un monto menor.`,
    });
  }
  const checkoutToken = randomUUID();
  purchasesOf(person).checkouts.set(checkoutToken, {
    merchantUuid,
    inStore: isInStoreTTP,
    cents,
    pageKey: order.purchaseDetails?.userIdentifier as string | undefined,
  });
  return {checkoutToken};
}

function checkoutOf(person: Person, token: unknown): Checkout {
  const checkout = purchasesOf(person).checkouts.get(String(token));
  if (!checkout) {
    throw new Refusal(404, {message: 'Esa compra ya no está. Empieza de nuevo.'});
  }
  return checkout;
}

function offerPlans({ids, person}: Call): OrderPaymentOptions {
  const {cents} = checkoutOf(person, ids.checkoutToken);
  const isApproved = statusOf(person) === 'APPROVED';
  return {isApproved, paymentOptions: isApproved ? planOptions(person, cents) : []};
}

function createLoan({body, person}: Call): BnplLoan {
  const checkout = checkoutOf(person, body.checkoutToken);
  const shop = findShop(checkout.merchantUuid);
  const purchase = {title: titleOf(shop), icon: shop.icon};
  const loanInfo = draftLoan(person, String(body.repaymentOptionUuid), purchase);
  const order = {...checkout, uuid: randomUUID(), loanUuid: loanInfo.loanUuid};
  purchasesOf(person).orders.push(order);
  return {loanInfo, orderUuid: order.uuid};
}

function signLoan({body, person}: Call) {
  const loanUuid = String(body.loanUuid);
  const account = accountOf(person);
  const order = purchasesOf(person).orders.find(order => order.loanUuid === loanUuid);
  const isSecondLoan = order?.cents === SECOND_LOAN && debtOf(account) > 0;
  if (account.mustPayFirst || isSecondLoan) {
    account.mustPayFirst = true;
    throw new Refusal(403, {secondLoanIntervention: true});
  }
  confirmLoan(person, loanUuid, {cardUuid: body.cardUuid});
}

const makeCard = (person: Person, inStore: boolean): VirtualCard => ({
  cardNumber: makeCardNumber(),
  validDate: `12/${String(new Date().getFullYear() + 3).slice(-2)}`,
  cvv2: String(randomInt(100, 1000)),
  expiryDate: inStore ? sayDate(dayAfter(new Date(), 7)) : null,
  name: nameOf(person),
  address: {line1: 'Av. Paseo de la Reforma 180', line2: 'Juárez', line3: '06600 Ciudad de México'},
  isInStoreTTP: inStore,
});

function orderOf(person: Person, orderUuid: unknown): Order {
  const order = purchasesOf(person).orders.find(({uuid}) => uuid === orderUuid);
  if (!order) {
    throw new Refusal(404, {message: 'Esa compra ya no está. Empieza de nuevo.'});
  }
  return order;
}

/** An order has one card, however often it is asked for. */
function createCard({body, person}: Call): VirtualCard {
  const order = orderOf(person, body.orderUuid);
  const loan = findLoan(person, order.loanUuid);
  if (!loan) {
    throw new Refusal(400, {message: 'Primero confirma tu compra.'});
  }
  if (order.cents === CARD_FAILS_ONCE && !order.hasCardFailed) {
    order.hasCardFailed = true;
    throw new Refusal(400, {message: 'No pudimos crear tu tarjeta. Inténtalo de nuevo.'});
  }
  loan.virtualCard ??= makeCard(person, order.inStore);
  if (order.pageKey) {
    cardsForPages.set(order.pageKey, loan.virtualCard);
  }
  return loan.virtualCard;
}

/** The latest comes last. */
const listInStoreLoans = ({person, query}: Call) =>
  purchasesOf(person)
    .orders.filter(({inStore, merchantUuid}) => inStore && merchantUuid === query.merchantUuid)
    .map(({loanUuid}) => findLoan(person, loanUuid))
    .filter((loan): loan is Loan => loan !== undefined)
    .map(loan => describeLoan(person, loan));

function describePreAuthCard({person}: Call): PreAuthCard {
  const {card, isCardInWallet} = purchasesOf(person);
  return {key: card.key, cardNumber: {value: card.number}, isTokenized: isCardInWallet};
}

export const operations = [
  get('v3/app/merchant/:merchantUuid/details', describeMerchant),

  post('checkout/ott/order', createCheckout),
  get('v2/order/payment-options/:checkoutToken', offerPlans),
  post('bnpl-order-loan', createLoan),
  put('bnpl-order-loan', signLoan),
  post('virtual-card/create', createCard),
  put('purchase-details/:orderUuid', ({ids, person}) => void orderOf(person, ids.orderUuid)),

  put('cancel-ott-loan', ({person}) => {
    purchasesOf(person).hasPendingPurchase = false;
  }),

  put('virtual-card/refund/:refundUuid/assign/:loanUuid', ({ids, person}) =>
    assignRefund(person, ids.refundUuid ?? '', ids.loanUuid ?? ''),
  ),

  get('loans/get-preauth-loans', listInStoreLoans),
  get('virtual-card/pre-auth/details', describePreAuthCard),

  /** The phone's wallet makes of it what it needs. */
  post('provision/android', ({body, person}) => {
    const purchases = purchasesOf(person);
    purchases.isCardInWallet ||= body.tokenizableCardUuid === purchases.card.key;
    return {tokenizableCardUuid: body.tokenizableCardUuid};
  }),
];

export const english = {
  'Tienes una compra sin terminar': 'You have an unfinished purchase',
  'Creaste una tarjeta y no la usaste. Cancela ese crédito para hacer otra compra.':
    "You created a card and didn't use it. Cancel that loan to buy something else.",
  'Creado el {}': 'Created on {}',
  'Hasta {} pagos': 'Up to {} payments',
  'Crédito disponible': 'Credit available',
  '{}% a {}%': '{}% to {}%',
  'Tu tarjeta está lista. Úsala para pagar.': 'Your card is ready. Use it to pay.',
  'Otra tienda': 'Another shop',
  'Esa compra ya no está. Empieza de nuevo.': 'That purchase is gone. Start again.',
  'Primero confirma tu compra.': 'Confirm your purchase first.',
  'No pudimos crear tu tarjeta. Inténtalo de nuevo.': "We couldn't create your card. Try again.",
};
