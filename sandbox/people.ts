import {randomUUID} from 'node:crypto';
import {hash} from 'bcryptjs';
import type {AddressMX} from '../src/api/types/address';
import type {AuthAction} from '../src/api/types/session';
import {Refusal} from './operation';
import {makeUpAddress} from './places';

export interface Person {
  uuid: string;
  /** In E.164 form. */
  phone: string;
  firstName: string;
  lastName: string;
  email: string;
  pin: string;
  curp?: string;
  homeAddress: AddressMX;
  /** Signed up in this run, and so begins without a past. */
  isNew: boolean;
}

export const nameOf = ({firstName, lastName}: Person): string => `${firstName} ${lastName}`;

/** Every number that begins so belongs to somebody who has an account already. */
const ACCOUNT_HOLDERS = '+52551234';
const DEMO_PIN = '2580';
const NAMES = ['Ana Sofía', 'Mateo', 'Valentina', 'Diego', 'Camila', 'Emiliano', 'Renata', 'Iker'];
const HASH_ROUNDS = 10;

const accounts = new Map<string, Person>();
const tokens = new Map<string, {person: Person; authAction: AuthAction}>();

function makeUpPerson(phone: string): Person {
  return {
    uuid: randomUUID(),
    phone,
    firstName: NAMES[Number(phone.slice(-1)) % NAMES.length] ?? 'Ana Sofía',
    lastName: 'Ramírez Luna',
    email: `cliente${phone.slice(-4)}@correo.example`,
    pin: DEMO_PIN,
    homeAddress: makeUpAddress(Number(phone.slice(-2))),
    isNew: false,
  };
}

/** Somebody who has confirmed a phone number, and has yet to sign up with it. */
export const makeNewcomer = (phone: string): Person => ({...makeUpPerson(phone), isNew: true});

export function openAccount(person: Person, details: Partial<Person>) {
  accounts.set(person.phone, Object.assign(person, details));
}

/** Whose account a phone number belongs to. */
export function findPerson(phone: string): Person | undefined {
  if (!accounts.has(phone) && phone.startsWith(ACCOUNT_HOLDERS)) {
    openAccount(makeUpPerson(phone), {});
  }
  return accounts.get(phone);
}

/** Whose e-mail address and CURP are always taken. */
openAccount(makeUpPerson('+525512340001'), {
  firstName: 'Gloria',
  lastName: 'Hernández García',
  email: 'gloria@correo.example',
  curp: 'HEGG560427MVZRRL04',
});

/** Whether somebody other than this person has such an e-mail address or CURP. */
export const isTaken = (member: 'email' | 'curp', value: string, person: Person): boolean =>
  [...accounts.values()].some(
    other => other !== person && other[member]?.toLowerCase() === value.toLowerCase(),
  );

const pinHashes = new Map<string, Promise<string>>();

/** Each PIN is hashed once, which takes a moment. */
export function hashPin(pin: string): Promise<string> {
  const pinHash = pinHashes.get(pin) ?? hash(pin, HASH_ROUNDS);
  pinHashes.set(pin, pinHash);
  return pinHash;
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
export function personWith(authorization: string | undefined, access: AuthAction[]): Person {
  const holder = tokens.get(authorization?.replace('Bearer ', '') ?? '');
  if (!holder || !access.includes(holder.authAction)) {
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
