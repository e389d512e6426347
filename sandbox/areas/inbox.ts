import type {InboxNotification} from '../../src/api/types/home';
import {hasCredit} from '../home/credit';
import {accountOf} from '../ledger/ledger';
import {nextPaymentOf} from '../ledger/summary';
import {get, post} from '../operation';
import {perUser, type User} from '../users';
import {payloadOf} from './session';

const PAYMENT_IS_NEAR: InboxNotification = {
  uuid: 'a3d5c0de-52f4-4c0b-8f0f-2b1f6f7a9c01',
  title: 'Tu próximo pago se acerca',
  description: 'Ten listo tu dinero unos días antes. Pagar a tiempo cuida tu crédito.',
  action: {type: 'GO_TO_LATE_FEE_PROTECTION', label: 'Evitar recargos'},
};

const PAYMENT_IS_LATE: InboxNotification = {
  uuid: 'a3d5c0de-52f4-4c0b-8f0f-2b1f6f7a9c05',
  title: 'Tienes un atraso en tus pagos',
  description: 'Ponte al día cuanto antes: así evitas más cargos y cuidas tu crédito.',
};

const OFFER: InboxNotification = {
  uuid: 'a3d5c0de-52f4-4c0b-8f0f-2b1f6f7a9c02',
  title: 'Estrena hoy, paga en 6 quincenas',
  description: 'Esta semana hay tiendas con envío gratis. Encuéntralas en el inicio.',
  action: {type: 'HOME', label: 'Ver tiendas'},
  invertedColorScheme: true,
  ctaInvertedColoScheme: true,
};

const RATING: InboxNotification = {
  uuid: 'a3d5c0de-52f4-4c0b-8f0f-2b1f6f7a9c04',
  title: '¿Te gusta Tavu?',
  description: 'Tu calificación ayuda a que más personas nos conozcan.',
  action: {type: 'RATE_APP', label: 'Calificar'},
  secondaryAction: {type: 'RATE_APP_DECLINE', label: 'No, gracias'},
};

const PIN_ADVICE: InboxNotification = {
  uuid: 'a3d5c0de-52f4-4c0b-8f0f-2b1f6f7a9c03',
  title: 'Cuida tu NIP',
  description: 'Nunca te lo pediremos por teléfono ni por mensaje. No lo compartas con nadie.',
};

const ratingStateOf = perUser(() => ({hasAnsweredRating: false}));

function notificationsFor(user: User): InboxNotification[] {
  const payment = nextPaymentOf(accountOf(user));
  return [
    ...(payment ? [payment.isLate ? PAYMENT_IS_LATE : PAYMENT_IS_NEAR] : []),
    ...(hasCredit(user) ? [OFFER] : []),
    ...(ratingStateOf(user).hasAnsweredRating ? [] : [RATING]),
    PIN_ADVICE,
  ];
}

export const english = {
  'Tienes un atraso en tus pagos': 'You are behind on your payments',
  'Evitar recargos': 'Avoid late fees',
  'Ponte al día cuanto antes: así evitas más cargos y cuidas tu crédito.':
    'Catch up as soon as you can: you avoid more fees, and keep your credit healthy.',
};

export const operations = [
  get('inbox', ({user}) => {
    payloadOf(user).hasInboxNotifications = false;
    return {notifications: notificationsFor(user)};
  }),

  post('app-rating/prompt', ({user}) => {
    ratingStateOf(user).hasAnsweredRating = true;
    payloadOf(user).promptForInAppReview = false;
  }),
];
