import type {BootstrapPayload} from '../../src/api/types/bootstrap';
import type {DeviceStateReport} from '../../src/api/types/deviceState';
import type {PhoneNumber} from '../../src/api/types/session';
import {del, get, post, put, Refusal} from '../operation';
import {addPerson, endSessions, findPerson, giveToken, type Person, perPerson} from '../people';

const CODE = '12345';
const APPROVAL_MS = 4000;

/** In pesos, by the end of the phone number. */
const CREDITS: Record<string, number> = {66: 0, 88: 3_200};

/** How the application for credit stands, by the end of the phone number. Others were approved. */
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

const endOf = ({phone}: Person) => phone.slice(-2);
const creditOf = (person: Person) => CREDITS[endOf(person)] ?? 12_450;

const amountOf = (pesos: number) => ({
  available: {
    amountE5: pesos * 100_000,
    currencyCode: 'MXN',
    displayValue: `$${pesos.toLocaleString('en', {minimumFractionDigits: 2})}`,
  },
});

const dayIn = (days: number) =>
  new Date(Date.now() + days * 86_400_000).toLocaleDateString('es-MX', {
    day: 'numeric',
    month: 'long',
  });

/** What the bootstrap payload says of a person. Other areas may change their members of it. */
export const payloadOf = perPerson<BootstrapPayload>(person => ({
  user: {uuid: person.uuid, admin: false},
  userProfile: {displayName: `${person.firstName} ${person.lastName}`},
  creditBalance: {
    total: amountOf(creditOf(person)),
    directLoan: amountOf(Math.min(creditOf(person), 6_000)),
    marketplace: amountOf(creditOf(person)),
    isDirectLoanDisabled: true,
    directLoanDisabledReason: 'Muy pronto podrás retirar en efectivo desde la app.',
  },
  duePayment: {isOverdue: false},
  dueDateTimer: {description: 'Tu próximo pago vence el', dueDate: dayIn(9)},
  accountBanner: {
    title: 'Tu crédito también vale en tiendas',
    description: 'Las que tienes cerca están en “En tienda”.',
    bannerType: 'INFO',
  },
  hasInboxNotifications: true,
  experiments: [{key: 'ott_tap_to_pay', value: 'on'}],
  applicationState: APPLICATIONS[endOf(person)],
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

const statusOf = (person: Person) => payloadOf(person).applicationState?.state ?? 'APPROVED';

/** Where a person is was all that was missing. */
function approveSoon(person: Person) {
  const approve = () => {
    payloadOf(person).applicationState = {state: 'APPROVED'};
  };
  setTimeout(approve, APPROVAL_MS).unref();
}

const phoneIn = (body: Record<string, unknown>) => (body.phoneNumber as PhoneNumber).number;

/** People who have confirmed a phone number, and have yet to sign up with it. */
const newcomers = new Map<string, Person>();

function newcomerWith(phone: string): Person {
  const newcomer = newcomers.get(phone) ?? addPerson(phone);
  newcomers.set(phone, newcomer);
  return newcomer;
}

export const operations = [
  post('code/send', () => {}, 'NONE'),

  put(
    'code/confirm',
    ({body}) => {
      if (body.code !== CODE) {
        throw new Refusal(400, {message: 'Ese código no es. Revísalo e inténtalo de nuevo.'});
      }
      const phone = phoneIn(body);
      const person = newcomers.has(phone) ? undefined : findPerson(phone);
      return person ? giveToken(person, 'LOGIN') : giveToken(newcomerWith(phone), 'SIGNUP');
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

  get('v2/bootstrap', ({person}) => ({...payloadOf(person), pinHash: person.pinHash})),

  get('profile/loan-application/state', ({person}) => ({state: statusOf(person)})),

  post('device/state', ({person, body}) => {
    const {location} = body.state as DeviceStateReport['state'];
    if (location && statusOf(person) === 'CREDIT_CHECK_ACCEPTED_WB') {
      approveSoon(person);
    }
  }),
  put('notifications/register', () => {}),
  get('signup/flow-type', () => ({type: 'V4'}), 'NONE'),
];
