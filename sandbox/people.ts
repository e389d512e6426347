import {randomUUID} from 'node:crypto';
import {hashSync} from 'bcryptjs';
import type {AuthAction} from '../src/api/types/session';
import {Refusal} from './operation';

export interface Person {
  uuid: string;
  /** In E.164 form. */
  phone: string;
  firstName: string;
  lastName: string;
  email: string;
  pin: string;
  pinHash: string;
}

/** Every number that begins so belongs to somebody who has an account already. */
const ACCOUNT_HOLDERS = '+52551234';
const DEMO_PIN = '2580';
const NAMES = ['Ana Sofía', 'Mateo', 'Valentina', 'Diego', 'Camila', 'Emiliano', 'Renata', 'Iker'];
const HASH_ROUNDS = 6;

const people = new Map<string, Person>();
const tokens = new Map<string, {person: Person; authAction: AuthAction}>();

export function addPerson(phone: string, details: Partial<Person> = {}): Person {
  const pin = details.pin ?? DEMO_PIN;
  const person: Person = {
    uuid: randomUUID(),
    phone,
    firstName: NAMES[Number(phone.slice(-1)) % NAMES.length] ?? 'Ana Sofía',
    lastName: 'Ramírez Luna',
    email: `cliente${phone.slice(-4)}@correo.example`,
    ...details,
    pin,
    pinHash: hashSync(pin, HASH_ROUNDS),
  };
  people.set(phone, person);
  return person;
}

export function findPerson(phone: string): Person | undefined {
  return people.get(phone) ?? (phone.startsWith(ACCOUNT_HOLDERS) ? addPerson(phone) : undefined);
}

export function giveToken(person: Person, authAction: AuthAction) {
  const token = randomUUID();
  tokens.set(token, {person, authAction});
  return {authAction, token};
}

export function endSessions(person: Person) {
  for (const [token, holder] of tokens) {
    if (holder.person === person) {
      tokens.delete(token);
    }
  }
}

/** Who holds a token, if it is good for what is asked. */
export function personWith(authorization: string | undefined, access: AuthAction): Person {
  const holder = tokens.get(authorization?.replace('Bearer ', '') ?? '');
  if (holder?.authAction !== access) {
    throw new Refusal(401, {message: 'Tu sesión terminó. Vuelve a entrar.'});
  }
  return holder.person;
}

/**
 * Something that each person has of their own, made when it is first asked for:
 * `const loansOf = perPerson(() => [...])`, then `loansOf(person)`.
 */
export function perPerson<Thing extends object>(make: (person: Person) => Thing) {
  const things = new WeakMap<Person, Thing>();
  return (person: Person): Thing => {
    const thing = things.get(person) ?? make(person);
    things.set(person, thing);
    return thing;
  };
}
