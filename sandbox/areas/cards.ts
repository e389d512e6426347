import type {ThreeDSecureDetails} from '../../src/api/types/payments';
import {findPaymentMethod} from '../cardProcessor/service';
import {isActive, makeCard} from '../ledger/account';
import {describeCard} from '../ledger/describe';
import {accountOf, cardOf, loanOf, payByCard} from '../ledger/ledger';
import {centsOf} from '../ledger/money';
import {type Call, del, get, post, Refusal, refuse} from '../operation';

function addCard({user, body}: Call) {
  const {cards} = accountOf(user);
  const method =
    findPaymentMethod(String(body.paymentMethodId)) ??
    refuse(400, {message: 'No pudimos guardar tu tarjeta. Escríbela de nuevo.'});
  if (cards.some(({paymentMethodId}) => paymentMethodId === method.id)) {
    throw new Refusal(400, {message: 'Ya tienes esta tarjeta.'});
  }
  const card = makeCard(method);
  cards.push(card);
  return describeCard(card);
}

function removeCard({user, ids}: Call) {
  const account = accountOf(user);
  const paysLoan = account.loans.some(
    loan => loan.cardUuid === ids.uuid && loan.plan.card === 'pays all' && isActive(loan),
  );
  if (paysLoan) {
    throw new Refusal(400, {message: 'Esta tarjeta paga una de tus compras. Elige antes otra.'});
  }
  if (account.protectionCardUuid === ids.uuid) {
    throw new Refusal(400, {
      message: 'Esta tarjeta te protege contra recargos. Elige antes otra, o quita la protección.',
    });
  }
  account.cards = account.cards.filter(({uuid}) => uuid !== ids.uuid);
}

function linkCard({user, body}: Call) {
  loanOf(user, body.loanUuid).cardUuid = cardOf(user, body.cardUuid).uuid;
}

function makePayment({user, body}: Call): ThreeDSecureDetails {
  const {cardUuid, amount, idempotencyKey} = body;
  if (typeof idempotencyKey !== 'string' || !idempotencyKey) {
    throw new Refusal(400, {message: 'The payment has no idempotencyKey.'});
  }
  const payment = payByCard(user, {cardUuid, cents: centsOf(amount), idempotencyKey});
  return {paymentIntentClientSecret: payment.clientSecret};
}

export const operations = [
  get('cards', ({user}) => accountOf(user).cards.map(describeCard)),

  /** Adds a debit card by the `paymentMethodId` that the card processor has returned for it. */
  post('v2/cards', addCard),

  del('cards/:uuid', removeCard),

  post('cards/link-loan', linkCard),

  post('cards/make-payment', makePayment),
];

export const english = {
  'Elige una tarjeta de débito.': 'Choose a debit card.',
  'No pudimos guardar tu tarjeta. Escríbela de nuevo.':
    "We couldn't save your card. Enter it again.",
  'Ya tienes esta tarjeta.': 'You have this card already.',
  'Esta tarjeta paga una de tus compras. Elige antes otra.':
    'This card pays for one of your purchases. Choose another one for it first.',
  'Esta tarjeta te protege contra recargos. Elige antes otra, o quita la protección.':
    'This card protects you from late fees. Choose another one for that first, or turn the protection off.',
  'No encontramos esa compra.': "We can't find that purchase.",
};
