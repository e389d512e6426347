import type {BootstrapPayload} from '../../src/api/types/bootstrap';
import type {PhoneNumber} from '../../src/api/types/session';
import {del, get, post, put, Refusal} from '../operation';
import {addPerson, endSessions, findPerson, giveToken, type Person, perPerson} from '../people';

const CODE = '12345';

/** What the bootstrap payload says of a person. Other areas may change their members of it. */
export const payloadOf = perPerson<BootstrapPayload>(person => ({
  user: {uuid: person.uuid, admin: false},
  userProfile: {displayName: `${person.firstName} ${person.lastName}`},
  applicationState: {state: 'APPROVED', isRejected: false, isWaitlisted: false},
  experiments: [],
  userStatus: 'DEFAULT',
  verificationSteps: [],
}));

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
      return {...giveToken(person, 'API'), loanApplicationState: 'APPROVED'};
    },
    'LOGIN',
  ),

  del('logout', ({person}) => endSessions(person)),

  get('v2/bootstrap', ({person}) => ({...payloadOf(person), pinHash: person.pinHash})),

  post('device/state', () => {}),
  put('notifications/register', () => {}),
  get('signup/flow-type', () => ({type: 'V4'}), 'NONE'),
];
