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
import {groupDigits, makeUpNumber} from '../everywhere/cards';
import {allProducts} from '../home/sections';
import {hasOwnSite, otherShop} from '../home/shops';
import {availableCredit, cancelLoan, debtOf, isActive, type Loan, planFor} from '../ledger/account';
import {dayAfter, formatDate} from '../ledger/calendar';
import {describePlan} from '../ledger/describe';
import {accountOf, confirmLoan, draftLoan, findLoan, planOptions} from '../ledger/ledger';
import {centsOf, formatMoney, toLabelValuePair} from '../ledger/money';
import {type Plan, plans} from '../ledger/plans';
import {assignRefund} from '../ledger/refunds';
import {type Call, get, post, put, Refusal, refuse} from '../operation';
import {cardsForPages, usedCards} from '../shop/cards';
import {nameOf, perUser, type User} from '../users';
import {describeLoan} from './loans';
import {statusOf} from './session';

const AMOUNT_REFUSED_WITH_DEBT = 222_00;
const AMOUNT_WITH_CARD_FAILURE = 333_00;
const SHOP_WITH_PENDING_PURCHASE = 'Deportes Jaguar';
const SHOP_WITH_OWN_APP = 'Juguetería Trompo';

interface Checkout {
  merchantUuid: string;
  inStore: boolean;
  cents: number;
  /** The purchase key from the shop's website. Missing if the user pays at a counter. */
  pageKey?: string;
}

interface Order extends Checkout {
  uuid: string;
  loanUuid: string;
  hasCardFailed?: boolean;
}

/** The purchases that a user makes with one-time cards. */
const purchasesOf = perUser(() => ({
  checkouts: new Map<string, Checkout>(),
  orders: [] as Order[],
  hasPendingPurchase: true,
  /** The blocking loan that the app has fetched last. The request to cancel it doesn't name it. */
  blockingLoan: undefined as Loan | undefined,
  isCardInWallet: false,
  card: {key: randomUUID(), number: groupDigits(makeUpNumber())},
}));

const findShop = (merchantUuid: string): Product =>
  [...allProducts.values()].find(product => product.merchantUuid === merchantUuid) ?? otherShop;

const titleOf = ({merchantName, title}: Product): string => merchantName ?? title;

const percentOf = (share: number): string => `${Math.round(share * 100)}%`;

const describeFee = (plan: Plan): LabelledText => ({
  label: describePlan(1_000_00, plan).tabInstallmentLabel,
  value: percentOf(plan.fee),
});

/** Whether a loan's card is missing, or was never used on a shop's website. */
const isUnused = ({virtualCard: card}: Loan): boolean =>
  !card || !(card.isInStoreTTP || usedCards.has(card.cardNumber));

const findUnusedLoan = (user: User, merchantUuid: string): Loan | undefined =>
  purchasesOf(user)
    .orders.filter(order => order.merchantUuid === merchantUuid)
    .flatMap(({loanUuid}) => findLoan(user, loanUuid) ?? [])
    .findLast(loan => isActive(loan) && isUnused(loan));

/** Describes the earlier purchase that the user has to cancel before buying at this shop again. */
function describeBlock(user: User, shop: Product): ExistingLoanBlock | null {
  const purchases = purchasesOf(user);
  const loan = findUnusedLoan(user, shop.merchantUuid ?? '');
  if (!loan && !(shop.title === SHOP_WITH_PENDING_PURCHASE && purchases.hasPendingPurchase)) {
    return null;
  }
  purchases.blockingLoan = loan;
  return {
    title: 'Tienes una compra sin terminar',
    description: 'Aún no usas la tarjeta de esta compra. Cancela la compra para hacer otra.',
    merchantName: titleOf(shop),
    merchantIcon: shop.icon,
    loanOriginated: `Creada el ${formatDate(loan?.madeAt ?? dayAfter(new Date(), -1))}`,
    loanDetails: toLabelValuePair('Monto', loan?.amount ?? 749_00),
  };
}

function describeMerchant({ids, user}: Call): MerchantDetails {
  const shop = findShop(ids.merchantUuid ?? '');
  const hasOwnApp = shop.title === SHOP_WITH_OWN_APP;
  const account = accountOf(user);
  const offered = plans.map(plan => planFor(account, plan));
  const highestFee = Math.max(...offered.map(({fee}) => fee));
  return {
    appOnly: hasOwnApp,
    deepLinkUrl: hasOwnApp || hasOwnSite(shop) ? shop.url : null,
    existingLoanBlock: describeBlock(user, shop),
    blockEntryContainer: null,
    maxInstallmentsLabel: `Hasta ${Math.max(...plans.map(({payments}) => payments))} pagos`,
    badge: shop.badge,
    financingDetails: {
      label: 'Comisión',
      value: highestFee > 0 ? `0% a ${percentOf(highestFee)}` : '0%',
    },
    purchasingPower: toLabelValuePair('Crédito disponible', availableCredit(account)),
    installmentsWithFee: offered.filter(({card}) => !card).map(describeFee),
    createCardFastFollow: 'Tu tarjeta está lista. Úsala para pagar.',
  };
}

function createCheckout({body, user}: Call) {
  const {isInStoreTTP = false, merchantUuid, order} = body as unknown as CheckoutRequest;
  const cents = centsOf({amountE5: Number(order.totalAmount.amount) * 1000});
  const available = availableCredit(accountOf(user));
  if (cents > available && statusOf(user) === 'APPROVED') {
    throw new Refusal(400, {
      message: `Tu crédito disponible es de ${formatMoney(available)}. Elige un monto menor.`,
    });
  }
  const checkoutToken = randomUUID();
  purchasesOf(user).checkouts.set(checkoutToken, {
    merchantUuid,
    inStore: isInStoreTTP,
    cents,
    pageKey: order.purchaseDetails?.userIdentifier as string | undefined,
  });
  return {checkoutToken};
}

const checkoutOf = (user: User, token: unknown): Checkout =>
  purchasesOf(user).checkouts.get(String(token)) ??
  refuse(404, {message: 'Esa compra ya no está. Empieza de nuevo.'});

function offerPlans({ids, user}: Call): OrderPaymentOptions {
  const {cents} = checkoutOf(user, ids.checkoutToken);
  const isApproved = statusOf(user) === 'APPROVED';
  return {isApproved, paymentOptions: isApproved ? planOptions(user, cents) : []};
}

function createLoan({body, user}: Call): BnplLoan {
  const checkout = checkoutOf(user, body.checkoutToken);
  const shop = findShop(checkout.merchantUuid);
  const purchase = {title: titleOf(shop), icon: shop.icon};
  const loanInfo = draftLoan(user, String(body.repaymentOptionUuid), purchase);
  const order = {...checkout, uuid: randomUUID(), loanUuid: loanInfo.loanUuid};
  purchasesOf(user).orders.push(order);
  return {loanInfo, orderUuid: order.uuid};
}

function signLoan({body, user}: Call) {
  const loanUuid = String(body.loanUuid);
  const account = accountOf(user);
  const order = purchasesOf(user).orders.find(order => order.loanUuid === loanUuid);
  const isSecondLoan = order?.cents === AMOUNT_REFUSED_WITH_DEBT && debtOf(account) > 0;
  if (account.mustPayFirst || isSecondLoan) {
    account.mustPayFirst = true;
    throw new Refusal(403, {secondLoanIntervention: true});
  }
  confirmLoan(user, loanUuid, {cardUuid: body.cardUuid});
}

const makeCard = (user: User, inStore: boolean): VirtualCard => ({
  cardNumber: groupDigits(makeUpNumber()),
  validDate: `12/${String(new Date().getFullYear() + 3).slice(-2)}`,
  cvv2: String(randomInt(100, 1000)),
  expiryDate: inStore ? formatDate(dayAfter(new Date(), 7)) : null,
  name: nameOf(user),
  address: {line1: 'Av. Paseo de la Reforma 180', line2: 'Juárez', line3: '06600 Ciudad de México'},
  isInStoreTTP: inStore,
});

const orderOf = (user: User, orderUuid: unknown): Order =>
  purchasesOf(user).orders.find(({uuid}) => uuid === orderUuid) ??
  refuse(404, {message: 'Esa compra ya no está. Empieza de nuevo.'});

/** Returns the order's one-time card. A repeated request returns the same card. */
function createCard({body, user}: Call): VirtualCard {
  const order = orderOf(user, body.orderUuid);
  const loan =
    findLoan(user, order.loanUuid) ?? refuse(400, {message: 'Primero confirma tu compra.'});
  if (order.cents === AMOUNT_WITH_CARD_FAILURE && !order.hasCardFailed) {
    order.hasCardFailed = true;
    throw new Refusal(400, {message: 'No pudimos crear tu tarjeta. Inténtalo de nuevo.'});
  }
  loan.virtualCard ??= makeCard(user, order.inStore);
  if (order.pageKey) {
    cardsForPages.set(order.pageKey, loan.virtualCard);
  }
  return loan.virtualCard;
}

/** Lists the user's purchases at the counter of one shop, the latest last. */
const listInStoreLoans = ({user, query}: Call) =>
  purchasesOf(user)
    .orders.filter(({inStore, merchantUuid}) => inStore && merchantUuid === query.merchantUuid)
    .flatMap(({loanUuid}) => findLoan(user, loanUuid) ?? [])
    .map(loan => describeLoan(user, loan));

function describePreAuthCard({user}: Call): PreAuthCard {
  const {card, isCardInWallet} = purchasesOf(user);
  return {key: card.key, cardNumber: {value: card.number}, isTokenized: isCardInWallet};
}

export const operations = [
  get('v3/app/merchant/:merchantUuid/details', describeMerchant),

  post('checkout/ott/order', createCheckout),
  get('v2/order/payment-options/:checkoutToken', offerPlans),
  post('bnpl-order-loan', createLoan),
  put('bnpl-order-loan', signLoan),
  post('virtual-card/create', createCard),
  put('purchase-details/:orderUuid', ({ids, user}) => void orderOf(user, ids.orderUuid)),

  put('cancel-ott-loan', ({user}) => {
    const purchases = purchasesOf(user);
    if (purchases.blockingLoan) {
      cancelLoan(accountOf(user), purchases.blockingLoan);
    } else {
      purchases.hasPendingPurchase = false;
    }
  }),

  put('virtual-card/refund/:refundUuid/assign/:loanUuid', ({ids, user}) =>
    assignRefund(user, ids.refundUuid ?? '', ids.loanUuid ?? ''),
  ),

  get('loans/get-preauth-loans', listInStoreLoans),
  get('virtual-card/pre-auth/details', describePreAuthCard),

  /** Returns the data that a phone's wallet needs to add the card. */
  post('provision/android', ({body, user}) => {
    const purchases = purchasesOf(user);
    purchases.isCardInWallet ||= body.tokenizableCardUuid === purchases.card.key;
    return {tokenizableCardUuid: body.tokenizableCardUuid};
  }),
];

export const english = {
  'Tienes una compra sin terminar': 'You have an unfinished purchase',
  'Aún no usas la tarjeta de esta compra. Cancela la compra para hacer otra.':
    "You haven't used this purchase's card yet. Cancel the purchase to buy something else.",
  'Creada el {}': 'Created on {}',
  'Hasta {} pagos': 'Up to {} payments',
  'Crédito disponible': 'Credit available',
  '{}% a {}%': '{}% to {}%',
  'Tu tarjeta está lista. Úsala para pagar.': 'Your card is ready. Use it to pay.',
  'Otra tienda': 'Another shop',
  'Esa compra ya no está. Empieza de nuevo.': 'That purchase is gone. Start again.',
  'Primero confirma tu compra.': 'Confirm your purchase first.',
  'No pudimos crear tu tarjeta. Inténtalo de nuevo.': "We couldn't create your card. Try again.",
};
