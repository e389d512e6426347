import type {VipPlusConfirmation} from '../../src/api/types/vipPlus';
import {formatExpiry, vipPlusOf} from '../account/vipPlus';
import {accountOf, confirmLoan, draftLoan, planOptions} from '../ledger/ledger';
import {formatMoney} from '../ledger/money';
import {onePayment} from '../ledger/plans';
import {type Call, post, put, Refusal} from '../operation';
import type {User} from '../users';
import {payloadOf} from './session';

const PRICE = 150_00;
const TAX = 24_00;
/** The subscription's plan: the whole price is due on the next payday. */
const PLAN = {...onePayment, isDueAtOnce: true};

function draftSubscription(user: User) {
  if (!vipPlusOf(user).isOffered) {
    throw new Refusal(400, {message: 'Por ahora no puedes suscribirte.'});
  }
  const [plan] = planOptions(user, PRICE + TAX, [PLAN]);
  const loanInfo = draftLoan(user, plan?.uuid ?? '', {title: 'Suscripción ZUZ Evuz'});
  return {
    loanInfo: {
      ...loanInfo,
      breakdown: [
        // The amount that is due today.
        ...loanInfo.breakdown.slice(0, 1),
        {label: 'Suscripción por 3 meses', value: formatMoney(PRICE)},
        {label: 'IVA', value: formatMoney(TAX)},
        {label: 'Total', value: formatMoney(PRICE + TAX)},
      ],
    },
  };
}

/** Confirms the loan for a subscription. Confirming it again doesn't start another subscription. */
function subscribe({user, body}: Call): VipPlusConfirmation {
  const vipPlus = vipPlusOf(user);
  if (!vipPlus.isOffered && vipPlus.subscription?.loanUuid !== body.loanUuid) {
    throw new Refusal(400, {message: 'Ya tienes una suscripción.'});
  }
  const {loan} = confirmLoan(user, String(body.loanUuid));
  if (vipPlus.subscription?.loanUuid !== loan.uuid) {
    vipPlus.subscription = {loanUuid: loan.uuid, startedAt: loan.madeAt, stage: 'renewing'};
    vipPlus.isOffered = false;
    accountOf(user).hasNoFees = true;
    payloadOf(user).userStatus = 'VIP_PLUS';
  }
  return {
    title: '¡Ya eres ZUZ Evuz!',
    subtitle: `Disfruta tus beneficios hasta el ${formatExpiry(vipPlus.subscription)}.`,
  };
}

const changeRenewal =
  (stage: 'renewing' | 'ending') =>
  ({user, ids}: Call) => {
    const {subscription} = vipPlusOf(user);
    if (
      !subscription ||
      subscription.loanUuid !== ids.loanUuid ||
      subscription.stage === 'lapsed'
    ) {
      throw new Refusal(400, {message: 'Esa suscripción ya terminó.'});
    }
    subscription.stage = stage;
  };

export const operations = [
  post('vip-plus-loan', ({user}) => draftSubscription(user)),
  put('vip-plus-loan', subscribe),
  put('vip-plus-loan/:loanUuid/opt-in', changeRenewal('renewing')),
  put('vip-plus-loan/:loanUuid/opt-out', changeRenewal('ending')),
];

export const english = {
  'Más que VIP': 'More than VIP',
  'Compra y retira en efectivo sin comisión.': 'Buy things and withdraw cash without a fee.',
  Conócelo: 'Take a look',
  'Suscripción por {} meses': 'Subscription for {} months',
  'Todo lo que ya tienes por ser VIP, y más': 'All that you have as a VIP, and more',
  'Tiendas exclusivas': 'Exclusive shops',
  'Atención preferente': 'Priority support',
  'Tu app a tu gusto': 'An app that looks your way',
  'Más días para pagar': 'More days to pay',
  'Tarjeta física': 'Physical card',
  'Compras sin comisión': 'No fee on purchases',
  'Efectivo sin comisión': 'No fee on cash',
  Suscribirme: 'Subscribe',

  'Por ahora no puedes suscribirte.': "You can't subscribe for now.",
  'Ya tienes una suscripción.': 'You have a subscription already.',
  'Suscripción ZUZ Evuz': 'ZUZ Evuz subscription',
  '¡Ya eres ZUZ Evuz!': 'Welcome to ZUZ Evuz!',
  'Disfruta tus beneficios hasta el {}.': 'Enjoy your benefits until {}.',

  Activa: 'Active',
  'Activa, no se renueva': "Active, won't renew",
  Vencida: 'Lapsed',
  'Empezó el': 'Started on',
  'Se renueva el': 'Renews on',
  'Termina el': 'Ends on',
  'Terminó el': 'Ended on',
  'Esa suscripción ya terminó.': 'That subscription has ended.',
};
