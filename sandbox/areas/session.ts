import type {BootstrapPayload} from '../../src/api/types/bootstrap';
import type {DeviceStateReport} from '../../src/api/types/deviceState';
import type {PhoneNumber} from '../../src/api/types/session';
import {hasCredit} from '../home/credit';
import {summaryOf} from '../ledger/summary';
import {del, get, post, put, Refusal} from '../operation';
import {
  endSessions,
  findPerson,
  giveToken,
  hashPin,
  makeNewcomer,
  nameOf,
  type Person,
  perPerson,
} from '../people';

const CODE = '12345';
const APPROVAL_MS = 4000;

/** How the application for credit stands, by the end of the phone number. */
const APPLICATIONS: Record<string, BootstrapPayload['applicationState']> = {
  44: {
    state: 'CREDIT_CHECK_ACCEPTED_WB',
    title: 'Ya casi está tu crédito',
    description: 'Solo nos falta tu ubicación para aprobarlo.',
  },
  55: {state: 'REJECTED', isRejected: true},
  66: {
    state: 'WAITLIST',
    isWaitlisted: true,
    title: 'Estás en la lista de espera',
    description: 'Te avisaremos en cuanto puedas usar tu crédito.',
  },
};

/** Anybody else's application was approved long ago, or will be in a moment. */
const IN_REVIEW: BootstrapPayload['applicationState'] = {
  state: 'CREDIT_CHECK_ACCEPTED',
  title: 'Estamos revisando tu solicitud',
  description: 'En un momento sabrás si tu crédito está listo.',
};

const IN_STORE_BANNER = {
  title: 'Tu crédito también vale en tiendas',
  description: 'Las que tienes cerca están en “En tienda”.',
  bannerType: 'INFO',
};

const endOf = ({phone}: Person) => phone.slice(-2);

/** What the bootstrap payload says of a person. Other areas may change their members of it. */
export const payloadOf = perPerson<BootstrapPayload>(person => ({
  user: {uuid: person.uuid, admin: false},
  userProfile: {
    displayName: nameOf(person),
    address: {addressMX: person.homeAddress},
  },
  hasInboxNotifications: true,
  // Both sell on credit alone.
  showMarketplaceTab: hasCredit(person),
  showUseEverywhereTab: hasCredit(person),
  experiments: [
    {key: 'ott_tap_to_pay', value: 'on'},
    {key: 'debt_refinancing_confirmation_screen', value: 'true'},
    {key: 'bill_pay_hub', value: 'on'},
    {key: 'use_everywhere_statement_details', value: 'true'},
  ],
  applicationState: APPLICATIONS[endOf(person)] ?? (person.isNew ? IN_REVIEW : undefined),
  webSignup: endOf(person) === '44',
  userStatus: 'DEFAULT',
  appTheme: {
    uuid: '5f0c7a52-7d0e-4a7e-9d53-0f6c1b1f5a10',
    name: 'AZUL',
    title: 'Azul Tavu',
    colors: {start: '#067BF2', end: '#0447A3'},
    startPosition: {x: 0, y: 0},
    endPosition: {x: 1, y: 1},
    iconNames: {ios: 'Azul', android: 'Azul'},
  },
  verificationSteps: [],
}));

export const statusOf = (person: Person) => payloadOf(person).applicationState?.state ?? 'APPROVED';

export function approveSoon(person: Person) {
  const approve = () => {
    payloadOf(person).applicationState = {state: 'APPROVED'};
  };
  setTimeout(approve, APPROVAL_MS).unref();
}

function phoneIn(body: Record<string, unknown>): string {
  const phone = (body.phoneNumber as PhoneNumber).number;
  if (!/^\+\d{10,15}$/.test(phone)) {
    throw new Refusal(400, {message: 'Revisa tu número de teléfono.'});
  }
  return phone;
}

export const operations = [
  post('code/send', ({body}) => void phoneIn(body), 'NONE'),

  put(
    'code/confirm',
    ({body}) => {
      if (body.code !== CODE) {
        throw new Refusal(400, {message: 'Ese código no es. Revísalo e inténtalo de nuevo.'});
      }
      const phone = phoneIn(body);
      const person = findPerson(phone);
      return person ? giveToken(person, 'LOGIN') : giveToken(makeNewcomer(phone), 'SIGNUP');
    },
    'NONE',
  ),

  post(
    'login/pin',
    ({person, body}) => {
      if (body.pin !== person.pin) {
        throw new Refusal(400, {message: 'Ese no es tu NIP. Inténtalo de nuevo.'});
      }
      return {...giveToken(person, 'API'), loanApplicationState: statusOf(person)};
    },
    'LOGIN',
  ),

  del('logout', ({person}) => endSessions(person)),

  get('v2/bootstrap', async ({person}) => ({
    ...payloadOf(person),
    ...summaryOf(person),
    accountBanner: statusOf(person) === 'APPROVED' ? IN_STORE_BANNER : undefined,
    pinHash: await hashPin(person.pin),
  })),

  post('device/state', ({person, body}) => {
    const {location} = body.state as DeviceStateReport['state'];
    // Where the person is was all that was missing.
    if (location && statusOf(person) === 'CREDIT_CHECK_ACCEPTED_WB') {
      approveSoon(person);
    }
  }),
  put('notifications/register', () => {}),
];
