import {randomUUID} from 'node:crypto';
import {hash} from 'bcryptjs';
import type {AddressMX} from '../src/api/types/address';
import type {AuthAction} from '../src/api/types/session';
import {makeCurp, readCurp} from './curp';
import {dayAfter} from './ledger/calendar';
import {Refusal} from './operation';
import {makeUpAddress} from './places';

export interface User {
  uuid: string;
  /** The phone number in E.164 form, such as "+525512345678". */
  phone: string;
  /** The user's first phone number. The sandbox's special cases depend on its ending, even after a change. */
  firstPhone: string;
  firstName: string;
  lastName: string;
  email: string;
  pin: string;
  curp?: string;
  homeAddress: AddressMX;
  /** Whether the user signed up while the sandbox was running. New users have no purchases or payments. */
  isNew: boolean;
}

/**
 * The scopes of a token. The two added values record what a user has confirmed during an account
 * recovery.
 */
export type Access = AuthAction | 'EMAIL_CONFIRMED' | 'PHONE_CONFIRMED';

export const nameOf = ({firstName, lastName}: User): string => `${firstName} ${lastName}`;

/** Phone numbers that start like this belong to users who already have an account. */
const PHONES_WITH_ACCOUNT = /^\+52551234\d{4}$/;
const DEMO_PIN = '2580';
const NAMES = ['Ana Sofía', 'Mateo', 'Valentina', 'Diego', 'Camila', 'Emiliano', 'Renata', 'Iker'];
const HASH_ROUNDS = 10;

const accounts = new Map<string, User>();
/** Phone numbers that users have given up. They have no account until a new user signs up with them. */
const releasedPhones = new Set<string>();
const tokens = new Map<string, {user: User; access: Access}>();

function makeUpUser(phone: string): User {
  return {
    uuid: randomUUID(),
    phone,
    firstPhone: phone,
    firstName: NAMES[Number(phone.slice(-1)) % NAMES.length] ?? 'Ana Sofía',
    lastName: 'Ramírez Luna',
    email: `cliente${phone.slice(-4)}@correo.example`,
    pin: DEMO_PIN,
    homeAddress: makeUpAddress(Number(phone.slice(-2))),
    isNew: false,
  };
}

const FIRST_BIRTHDAY = new Date(1960, 0, 1);
const DAY_MS = 86_400_000;

/**
 * Creates a made-up CURP. The date of birth is derived from the phone number, so it differs for each user.
 */
function makeUpCurp({phone, firstName, lastName}: User) {
  const [paternalLastName, maternalLastName] = lastName.split(' ');
  const bornOn = dayAfter(FIRST_BIRTHDAY, Number(phone.slice(-4)));
  return makeCurp({
    name: firstName,
    paternalLastName,
    maternalLastName,
    gender: NAMES.indexOf(firstName) % 2 === 0 ? 'F' : 'M',
    yearOfBirth: bornOn.getFullYear(),
    monthOfBirth: bornOn.getMonth() + 1,
    dayOfBirth: bornOn.getDate(),
    stateOfBirth: 'Jalisco',
  });
}

/** Creates a user who has confirmed a phone number, but hasn't signed up yet. */
export const makeNewUser = (phone: string): User => ({...makeUpUser(phone), isNew: true});

export function openAccount(user: User, details: Partial<User>) {
  Object.assign(user, details);
  accounts.set(user.phone, user);
}

export function findUser(phone: string): User | undefined {
  if (!accounts.has(phone) && !releasedPhones.has(phone) && PHONES_WITH_ACCOUNT.test(phone)) {
    const user = makeUpUser(phone);
    openAccount(user, {curp: makeUpCurp(user)});
  }
  return accounts.get(phone);
}

export function findByCurp(curp: string): User | undefined {
  const bornOn = readCurp(curp)?.bornOn ?? FIRST_BIRTHDAY;
  const day = Math.round((bornOn.getTime() - FIRST_BIRTHDAY.getTime()) / DAY_MS);
  // Create the made-up user who was born on this day, because accounts are only created when they are needed.
  findUser(`+52551234${String(day).padStart(4, '0')}`);
  return [...accounts.values()].find(user => user.curp === curp);
}

/** Gives up the user's phone number, so that a new user can sign up with it. */
function releasePhone({phone}: User) {
  accounts.delete(phone);
  releasedPhones.add(phone);
}

/** Changes the phone number. Revokes the tokens that were issued for confirming the old number. */
export function changePhone(user: User, phone: string) {
  releasePhone(user);
  endSessions(user, 'LOGIN', 'RESET_PIN');
  openAccount(user, {phone});
}

export function closeAccount(user: User) {
  releasePhone(user);
  endSessions(user);
}

/** An existing user, for tests in which a new user enters an e-mail address or CURP that is taken. */
openAccount(makeUpUser('+525512340001'), {
  firstName: 'Gloria',
  lastName: 'Hernández García',
  email: 'gloria@correo.example',
  curp: 'HEGG560427MVZRRL04',
});

export const isEmailTaken = (email: string, user: User): boolean =>
  [...accounts.values()].some(
    other => other !== user && other.email.toLowerCase() === email.toLowerCase(),
  );

const pinHashes = new Map<string, Promise<string>>();

/** Hashes a PIN. Each PIN is hashed only once, because hashing is slow. */
export function hashPin(pin: string): Promise<string> {
  const pinHash = pinHashes.get(pin) ?? hash(pin, HASH_ROUNDS);
  pinHashes.set(pin, pinHash);
  return pinHash;
}

export function issueToken(user: User, authAction: AuthAction, access: Access = authAction) {
  const token = randomUUID();
  tokens.set(token, {user, access});
  return {authAction, token};
}

/** Ends all of a user's sessions, or only those with the given access. */
export function endSessions(user: User, ...accesses: Access[]) {
  for (const [token, {user: holder, access}] of tokens) {
    if (holder === user && (accesses.length === 0 || accesses.includes(access))) {
      tokens.delete(token);
    }
  }
}

/** Returns the user whom a token belongs to. Rejects the request if the token lacks the required access. */
export function userWithToken(authorization: string | undefined, access: Access[]): User {
  const holder = tokens.get(authorization?.replace('Bearer ', '') ?? '');
  if (!holder || !access.includes(holder.access)) {
    throw new Refusal(401, {message: 'Tu sesión terminó. Vuelve a entrar.'});
  }
  return holder.user;
}

/**
 * Keeps an object for each user, created when it is first needed: `const loansOf = perUser(() => [...])`,
 * then `loansOf(user)`.
 */
export function perUser<Thing extends object>(make: (user: User) => Thing) {
  const things = new WeakMap<User, Thing>();
  return (user: User): Thing => {
    const thing = things.get(user) ?? make(user);
    things.set(user, thing);
    return thing;
  };
}
