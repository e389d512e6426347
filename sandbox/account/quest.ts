/*
 * Describes the quest that leads to VIP membership as two tasks with progress and a breakdown. One
 * task counts the half-months from `quincenasOf` that were paid on time; the other adds up the
 * principal repaid on loans. Everything is derived from the account on each call, and nothing is
 * stored here.
 */
import type {QuestCheckpoint, QuestTask, StatusDetails} from '../../src/api/types/account';
import {type Account, creditTakenBy, sum} from '../ledger/account';
import {formatDate} from '../ledger/calendar';
import {formatMoney} from '../ledger/money';
import {type Quincena, quincenasOf} from './quincenas';

const QUINCENAS_TO_PAY = 16;
/**
 * In cents, like the loan amounts that it is compared with: 10,000 pesos.
 */
const PRINCIPAL_TO_REPAY = 10_000_00;

/**
 * Maps each outcome to the checkpoint's status and texts. `satisfies` makes the compiler demand an
 * entry for every outcome. A quincena that was paid on time needs no `label`, because that text
 * explains why one doesn't count.
 */
const describeOutcome = {
  PAID_IN_TIME: {status: 'SUCCESS', amountLabel: 'Pagaste'},
  LATE: {
    status: 'ON_TIME_QUINCENA_OVERDUE',
    amountLabel: 'Se atrasó',
    label: 'Este pago se atrasó. Para tu reto cuentan las quincenas que pagas a tiempo.',
  },
  NOTHING_DUE: {
    status: 'ON_TIME_QUINCENA_NOTHING_DUE',
    amountLabel: 'Sin pagos',
    label: 'En esta quincena no tenías nada que pagar, así que no cuenta para tu reto.',
  },
} satisfies Record<Quincena['outcome'], Partial<QuestCheckpoint> & {amountLabel: string}>;

function checkQuincena({payday, due, outcome}: Quincena): QuestCheckpoint {
  // Takes `amountLabel` out first, since it captions the amount and must not end up as a member of
  // the checkpoint itself.
  const {amountLabel, ...others} = describeOutcome[outcome];
  return {
    ...others,
    date: {label: 'Quincena', value: formatDate(payday)},
    value: {label: amountLabel, value: formatMoney(due)},
  };
}

function payOnTime(account: Account): QuestTask {
  const quincenas = quincenasOf(account);
  // Counts every quincena paid on time, in a row or not. A late one therefore doesn't reset this
  // task, unlike the streak from `streakOf`.
  const paid = quincenas.filter(({outcome}) => outcome === 'PAID_IN_TIME').length;
  return {
    conditionType: 'ON_TIME_QUINCENAS',
    title: 'Paga tus quincenas a tiempo',
    subtitle: `Llega a ${QUINCENAS_TO_PAY} quincenas pagadas a tiempo.`,
    containerTitle: 'Quincenas a tiempo',
    completed: paid,
    threshold: QUINCENAS_TO_PAY,
    progress: paid / QUINCENAS_TO_PAY,
    ctaLabel: 'Ver avance',
    breakdown: {title: 'Tus quincenas', breakdown: quincenas.map(checkQuincena)},
  };
}

function repayPrincipal({loans}: Account): QuestTask {
  // Refinanced loans are left out before anything is added up. For the others, the repaid part is
  // the amount minus the credit that the loan still takes: 1,000 pesos with 400 still taken count
  // as 600. Loans with nothing repaid are dropped, so they don't show up as successes in the
  // breakdown.
  const repaid = loans
    .filter(({isRefinanced}) => !isRefinanced)
    .map(loan => ({...loan, cents: loan.amount - creditTakenBy(loan)}))
    .filter(({cents}) => cents > 0);
  // Adds up the same list that the breakdown shows, so the total matches its lines.
  const total = sum(repaid, ({cents}) => cents);
  // `completed` and `threshold` are formatted texts here, so `progress` has to be calculated from
  // the cents: 2,500 pesos repaid give 0.25.
  return {
    conditionType: 'TOTAL_PRINCIPAL_REPAID',
    title: 'Paga lo que compraste',
    subtitle: `Paga ${formatMoney(PRINCIPAL_TO_REPAY)} de tus compras, sin contar comisiones.`,
    containerTitle: 'Compras pagadas',
    completed: formatMoney(total),
    threshold: formatMoney(PRINCIPAL_TO_REPAY),
    progress: total / PRINCIPAL_TO_REPAY,
    ctaLabel: 'Ver avance',
    breakdown: {
      title: 'Tus compras',
      breakdown: repaid.map(({title, madeAt, cents}) => ({
        status: 'SUCCESS',
        date: {label: formatDate(madeAt), value: title},
        value: {label: 'Pagado', value: formatMoney(cents)},
      })),
    },
  };
}

/** Describes the tasks that the user has to finish to become a VIP. */
export const describeQuest = (account: Account): StatusDetails['quest'] => ({
  title: 'Tu camino a VIP',
  subtitle: 'Completa los dos retos y recibe más de Tavu.',
  taskContainers: [payOnTime(account), repayPrincipal(account)],
  benefitsContainer: {
    containerTitle: 'Lo que ganas como VIP',
    title: 'Lo que ganas como',
    subtitle: 'En cuanto completes tus retos, todo esto es tuyo.',
    benefits: [
      {label: 'Compras sin intereses', value: 'En tiendas elegidas pagas solo lo que compraste.'},
      {label: 'Más crédito', value: 'Tu límite crece cada vez que pagas a tiempo.'},
      {label: 'Más tiempo para pagar', value: 'Mueve un pago una quincena, sin recargos.'},
      {label: 'Atención preferente', value: 'Te respondemos antes, todos los días del año.'},
      {label: 'Tu app a tu gusto', value: 'Elige los colores de tu app y de su ícono.'},
    ],
  },
});
