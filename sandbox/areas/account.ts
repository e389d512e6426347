/*
 * Answers the two requests behind the account screen: the account's details and the details of the
 * user's membership status. The handlers find the user's account in the ledger and leave each
 * section to a module in `account/`, so this code mostly decides which sections a user gets.
 * Credit and membership control that choice. The English texts for those sections are kept here as
 * well, keyed by the Spanish ones.
 */
import type {AccountDetails, StatusDetails} from '../../src/api/types/account';
import {describeCredit} from '../account/credit';
import {describeGrowth} from '../account/growth';
import {membershipOf} from '../account/membership';
import {describeQuest} from '../account/quest';
import {describeStreak} from '../account/streak';
import {themes} from '../account/themes';
import {vip} from '../account/vip';
import {hasCredit} from '../home/credit';
import {formatDate} from '../ledger/calendar';
import {accountOf} from '../ledger/ledger';
import {get} from '../operation';
import {nameOf, perUser, type User} from '../users';

/** The date on which the user joined: today for new users, the date of the first purchase for all others. */
const joinedOn = perUser(
  user => (!user.isNew && accountOf(user).loans.at(-1)?.madeAt) || new Date(),
);

/**
 * Users without credit still get their name, joining date, credit section and themes. Only the
 * growth cards and the streak depend on `hasCredit`: the cards become an empty list, and the
 * streak becomes null.
 */
function describeAccount(user: User): AccountDetails {
  const account = accountOf(user);
  // For users who aren't new, this is the date of the last loan in the list, which is the first
  // purchase because the latest loans come first. Without any loan it falls back to the current
  // date.
  const joined = joinedOn(user);
  return {
    userDisplayName: nameOf(user),
    memberSince: `En Tavu desde el ${formatDate(joined)} de ${joined.getFullYear()}`,
    creditContainer: describeCredit(account),
    creditIncreaseContainers: hasCredit(user) ? describeGrowth(account) : [],
    appThemes: themes,
    streakDetails: hasCredit(user) ? describeStreak(account) : null,
  };
}

/**
 * Returns at most one section, `vip` or `quest`, so the app can tell from the member that is
 * present which screen applies.
 */
function describeStatus(user: User): StatusDetails {
  switch (membershipOf(user)) {
    case 'VIP':
      return {vip};
    case 'QUEST':
      // The quest is worked out from the account on each request, so a new payment shows up the
      // next time the app asks. The `vip` section above is a constant and needs no account.
      return {quest: describeQuest(accountOf(user))};
    // Covers `DEFAULT`, the status of users without credit, who have neither benefits nor a quest
    // to show.
    default:
      return {};
  }
}

/**
 * Both handlers only read, and they pass on nothing but the user of the call.
 */
export const operations = [
  get('v2/app/account', ({user}) => describeAccount(user)),
  get('v2/app/account/status-details', ({user}) => describeStatus(user)),
];

/**
 * Maps Spanish texts from this area and its `account/` modules to English. A key has to repeat the
 * Spanish text exactly, down to the full stop: the quest says "sin recargos." and the VIP benefits
 * say "sin recargos", so each has its own entry. `{}` stands in for a number, date or amount, even
 * one that is fixed in the source: "Al menos 10 de cada 12 quincenas." has the key "Al menos {} de
 * cada {} quincenas." Keep as many placeholders in the translation as in the key. When you reword
 * a text in one of those modules, change its key here in the same step.
 */
export const english = {
  'En Tavu desde el {} de {}': 'With Tavu since {}, {}',
  'Tu racha': 'Your streak',
  'Meta para ganar': 'Goal to earn',

  'Monto utilizado': 'Utilization',
  'Límite de crédito': 'Total credit limit',
  'Todo tu crédito': 'All of your credit',
  'Para comprar en tiendas, en línea y con tu tarjeta.':
    'To buy in shops, online and with your card.',
  'En efectivo': 'In cash',
  'La parte de tu crédito que puedes recibir en tu cuenta bancaria.':
    'The part of your credit that you can have sent to your bank account.',

  'Compra en la tienda': 'Buy in the store',
  'Ver tienda': 'See store',
  'Protege tus pagos': 'Protect your payments',
  Activar: 'Turn on',
  'Retira en efectivo': 'Withdraw cash',
  'Ir a Inicio': 'Go to Home',

  'Tu camino a VIP': 'Your way to VIP',
  'Completa los dos retos y recibe más de Tavu.':
    'Complete both challenges and get more out of Tavu.',
  'Ver avance': 'See progress',
  'Paga tus quincenas a tiempo': 'Pay your quincenas on time',
  'Llega a {} quincenas pagadas a tiempo.': 'Get to {} quincenas paid on time.',
  'Quincenas a tiempo': 'Quincenas paid on time',
  'Tus quincenas': 'Your quincenas',
  Pagaste: 'You paid',
  'Se atrasó': 'Was late',
  'Sin pagos': 'No payments',
  'Este pago se atrasó. Para tu reto cuentan las quincenas que pagas a tiempo.':
    'This payment was late. Your challenge counts the quincenas that you pay on time.',
  'En esta quincena no tenías nada que pagar, así que no cuenta para tu reto.':
    "You had nothing to pay in this quincena, so it doesn't count for your challenge.",
  'Paga lo que compraste': 'Pay for what you bought',
  'Paga {} de tus compras, sin contar comisiones.': 'Pay {} of your purchases, fees aside.',
  'Compras pagadas': 'Purchases paid',
  'Tus compras': 'Your purchases',

  'Lo que ganas como VIP': 'What you get as a VIP',
  'Lo que ganas como': 'What you get as a',
  'En cuanto completes tus retos, todo esto es tuyo.':
    'As soon as you complete your challenges, all of this is yours.',
  'En tiendas elegidas pagas solo lo que compraste.':
    'In chosen shops you pay for what you bought, and no more.',
  'Más crédito': 'More credit',
  'Tu límite crece cada vez que pagas a tiempo.':
    'Your limit grows each time that you pay on time.',
  'Más tiempo para pagar': 'More time to pay',
  'Mueve un pago una quincena, sin recargos.': 'Put a payment off by two weeks, without a fee.',
  'Te respondemos antes, todos los días del año.': 'We answer you first, every day of the year.',
  'Elige los colores de tu app y de su ícono.': 'Choose the colours of your app and of its icon.',

  'Tus beneficios': 'Your benefits',
  'Ver todos tus beneficios': 'See all of your benefits',
  'Compras sin intereses en tiendas elegidas': 'No interest on purchases in chosen shops',
  'Tu crédito crece cada vez que pagas a tiempo':
    'Your credit grows each time that you pay on time',
  'Mueve un pago una quincena, sin recargos': 'Put a payment off by two weeks, without a fee',
  'Atención preferente, todos los días del año': 'Priority support, every day of the year',
  'Tiendas que solo abren para VIP': 'Shops that open for VIPs alone',
  'Hasta dos préstamos en efectivo a la vez': 'Up to two cash loans at a time',
  'Tu tarjeta física, con envío gratis': 'Your physical card, delivered for free',
  'Elige los colores de tu app y de su ícono': 'Choose the colours of your app and of its icon',
  'Sigue siendo': 'Stay a',
  'Lo revisamos cada seis meses. Esto es todo lo que hace falta:':
    'We look at it every six months. This is all it takes:',
  'Paga a tiempo': 'Pay on time',
  'Al menos {} de cada {} quincenas.': 'At least {} of every {} quincenas.',
  'Usa tu crédito': 'Use your credit',
  'Haz una compra cada tres meses, del monto que sea.':
    'Buy something every three months, for any amount.',
};
