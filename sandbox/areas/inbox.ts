import type {InboxNotification} from '../../src/api/types/home';
import {get, post} from '../operation';
import {perPerson} from '../people';
import {payloadOf} from './session';

const RATING = 'a3d5c0de-52f4-4c0b-8f0f-2b1f6f7a9c04';

const inboxOf = perPerson<{notifications: InboxNotification[]}>(() => ({
  notifications: [
    {
      uuid: 'a3d5c0de-52f4-4c0b-8f0f-2b1f6f7a9c01',
      title: 'Tu próximo pago se acerca',
      description: 'Ten listo tu dinero unos días antes. Pagar a tiempo cuida tu crédito.',
    },
    {
      uuid: 'a3d5c0de-52f4-4c0b-8f0f-2b1f6f7a9c02',
      title: 'Estrena hoy, paga en 6 quincenas',
      description: 'Esta semana hay tiendas con envío gratis. Encuéntralas en el inicio.',
      action: {type: 'HOME', label: 'Ver tiendas'},
      invertedColorScheme: true,
      ctaInvertedColoScheme: true,
    },
    {
      uuid: RATING,
      title: '¿Te gusta Tavu?',
      description: 'Tu calificación ayuda a que más personas nos conozcan.',
      action: {type: 'RATE_APP', label: 'Calificar'},
      secondaryAction: {type: 'RATE_APP_DECLINE', label: 'No, gracias'},
    },
    {
      uuid: 'a3d5c0de-52f4-4c0b-8f0f-2b1f6f7a9c03',
      title: 'Cuida tu NIP',
      description: 'Nunca te lo pediremos por teléfono ni por mensaje. No lo compartas con nadie.',
    },
  ],
}));

export const operations = [
  get('inbox', ({person}) => {
    payloadOf(person).hasInboxNotifications = false;
    return inboxOf(person);
  }),

  post('app-rating/prompt', ({person}) => {
    const inbox = inboxOf(person);
    inbox.notifications = inbox.notifications.filter(({uuid}) => uuid !== RATING);
  }),
];
