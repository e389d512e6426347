import {abortRequests} from '#/api/client';
import {getGate} from '#/app/gate';
import type {RootState} from '#/core/state';
import {hostToasts} from '#/core/toasts';
import {deleteAccount, launchPersonalInfoAction} from '#/features/account/actions';
import {submitEmailAction, updateEditedEmailAction} from '#/features/account/email-edit/actions';
import * as phoneForm from '#/features/account/phone-update/actions';
import * as verification from '#/features/onboarding/phone-verification/actions';
import {login, pinChanged} from '#/features/onboarding/pin-login/actions';
import {readPhoneNumber} from '#/localisation/phoneNumber';
import {crashReports} from '#/platform/crashReports';
import {appStarted, logout, resetPinErrorMessage} from '#/session/auth/actions';
import {completedPinEntry} from '#/session/pin-lock/actions';
import {clearErrorMessage, isSigningIn} from '#/session/signed-out/actions';
import * as pinForm from '#/session/update-pin/actions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {fastClock} from '#/testing/fastClock';
import {createWalk, playAll} from '#/testing/randomWalks';
import {FATE_NAMES, type FateName, sandbox} from '#/testing/sandbox';
import {closeApp, createStore} from '#/testing/store';
import {findUser, hashPin, openAccount, type User} from '../../sandbox/users';

// Real hashing is slow, and waits with the real clock.
jest.mock('bcryptjs', () => {
  const {compareSync, hashSync} = jest.requireActual('bcryptjs');
  return {
    hash: async (pin: string) => hashSync(pin, 4),
    compare: async (pin: string, hash: string) => compareSync(pin, hash),
  };
});

/*
 * Random walks of two users who share a phone. They change their PIN, phone number and e-mail address, delete
 * their account, log out and log in. In the end, the back end must have what they have read, and neither of them
 * may find anything of the other.
 */

type Detail = 'pin' | 'phone' | 'email' | 'account';

interface Person {
  name: string;
  user: User;
  /** For each detail, the values that are possible after what the user has read. */
  beliefs: Record<Detail, string[]>;
  /**
   * The changes whose result the user hasn't read yet. `before` contains the earlier beliefs. `mayHaveFailed` is
   * set if the user has read an error that doesn't say which change it is about.
   */
  changes: Partial<Record<Detail, {value: string; before: string[]; mayHaveFailed?: boolean}>>;
  /** The changes whose requests may arrive minutes later, and then replace newer ones. */
  lateValues: Record<Detail, string[]>;
  /** Texts that the other user must not find. */
  traces: Set<string>;
}

interface Form {
  screen: string;
  success: RegExp;
  getError: (state: RootState) => string | null | undefined;
}

const forms: Record<Detail, Form> = {
  pin: {
    screen: 'UpdatePin',
    success: /PIN is now updated/,
    getError: ({auth}) => auth.errorMessage,
  },
  phone: {
    screen: 'PhoneEdit',
    success: /phone number was updated/,
    getError: ({onboarding}) => onboarding.errorMessages.AccountRecoveryNewPhoneEntry,
  },
  email: {
    screen: 'EmailEdit',
    success: /email was updated/,
    getError: ({emailEdit}) => emailEdit.errorMessage,
  },
  account: {screen: 'Security', success: /account was deleted/, getError: () => null},
};
const DETAILS = Object.keys(forms) as Detail[];
const UNKNOWN = /trouble connecting|encountered an error|went wrong|^Error|Tu sesión terminó/;

const PINS: Record<string, string[]> = {ana: ['2580', '3690'], eva: ['7913', '8024']};
const WRONG_PIN = '9753';

let store: ReturnType<typeof createStore>;
let people: Record<string, Person> = {};
/** The user who has the phone in their hands. */
let holder: Person;
let faults: string[] = [];
/** The steps of the walk, with all requests that change data and all messages that the user has read. */
let transcript: string[] = [];

const getState = () => store.getState();
const isAt = (gate: ReturnType<typeof getGate>) => getGate(getState()) === gate;
const dispatch = (action: {type: string}) => store.dispatch(action);

/** Dispatches an action, and waits for the back end's response. */
function load(action: {type: string}, seconds = 0.5) {
  dispatch(action);
  return fastClock.wait(seconds);
}

const template = findUser('+525512340000') as User;

async function createPerson(name: string, phone: string): Promise<Person> {
  const [pin = '', otherPin = ''] = PINS[name] ?? [];
  const email = `${name}.first@correo.example`;
  const user = {...template, firstPhone: phone, pin};
  openAccount(user, {uuid: crypto.randomUUID(), email, phone});
  const hashes = [await hashPin(pin), await hashPin(otherPin)];
  return {
    name,
    user,
    beliefs: {pin: [pin], phone: [phone], email: [email], account: ['open']},
    changes: {},
    lateValues: {pin: [], phone: [], email: [], account: []},
    // The phone numbers differ in their last digit.
    traces: new Set([user.uuid, phone.slice(3, -1), `${name}.`, ...hashes]),
  };
}

/** Checks that a text contains nothing of the user who doesn't hold the phone. */
function findTraces(place: string, text: string) {
  const compact = text.replace(/ /g, '');
  for (const {name, traces} of Object.values(people)) {
    const found = [...traces].filter(trace => compact.includes(trace));
    if (name !== holder.name && found.length > 0) {
      faults.push(`${holder.name} finds ${name}'s ${found} in the ${place}`);
    }
  }
}

/** The user submits a form, and doesn't know the result yet. */
function submit(detail: Detail, value: string, fate?: string) {
  const before = holder.beliefs[detail];
  holder.changes[detail] = {value, before};
  holder.beliefs[detail] = [...new Set([...before, value])];
  if (fate === 'late' || fate === 'hanging') {
    holder.lateValues[detail].push(value);
  }
}

/** The user reads a message, and takes it for the result of the change that it is about. */
function read(text: string, form?: Detail) {
  transcript.push(`  reads: ${text}`);
  findTraces('message', text);
  const succeeded = DETAILS.find(detail => forms[detail].success.test(text));
  const detail = succeeded ?? form;
  if (!detail) {
    for (const change of Object.values(holder.changes)) {
      change.mayHaveFailed = true;
    }
    return;
  }
  const change = holder.changes[detail];
  delete holder.changes[detail];
  if (change && succeeded) {
    holder.beliefs[detail] = [change.value, ...holder.lateValues[detail]];
  } else if (change && !UNKNOWN.test(text)) {
    holder.beliefs[detail] = change.before;
  } else if (succeeded) {
    faults.push(`${holder.name} hasn't changed anything, but reads: ${text}`);
  }
}

async function untilLoggedOut() {
  while (isAt('LOGGING_OUT')) {
    await fastClock.wait(0.1);
  }
}

async function readAll() {
  await untilLoggedOut();
  while (readAlert()) {
    read(readAlert());
    document.querySelector<HTMLElement>('dialog button')?.click();
  }
  for (const detail of DETAILS) {
    const error = forms[detail].getError(getState());
    if (error && appNavigator.screenName === forms[detail].screen) {
      read(error, detail);
    }
  }
  dispatch(resetPinErrorMessage());
  dispatch(clearErrorMessage());
  findTraces('store', JSON.stringify(getState()));
  findTraces('storage', JSON.stringify([{...localStorage}, {...sessionStorage}]));
  if (isAt('LOGGED_OUT')) {
    if (holder.changes.account) {
      // After a deletion, the start screen without a message means that it has succeeded.
      holder.beliefs.account = ['deleted'];
    }
    holder.changes = {};
  }
}

/** Starts the app. If it was open, everything that it was doing ends. */
async function openApp() {
  abortRequests();
  await closeApp(store);
  sandbox.closeConnections();
  sandbox.fates = {};
  document.body.replaceChildren();
  appNavigator.open('Start');
  store = createStore();
  holder.changes = {};
  await load(appStarted(), 1);
}

async function enterPhoneAndCode(phone: string) {
  appNavigator.goTo('PhoneEntry');
  dispatch(isSigningIn(true));
  dispatch(verification.updatePhoneNumber(phone));
  dispatch(verification.updatePinRecoveryStart(false));
  await load(verification.createVerificationCode(false));
  if (appNavigator.screenName === 'MobileVerificationEntry') {
    dispatch(verification.updateVerificationCode('12345'));
    await load(verification.submitVerificationCode());
  }
}

/** Logs in with the phone numbers and PINs that are possible. */
async function logIn() {
  for (const phone of holder.beliefs.phone) {
    if (isAt('LOGGED_OUT')) {
      await enterPhoneAndCode(phone);
    }
    for (const pin of holder.beliefs.pin) {
      if (isAt('LOGGED_OUT') && appNavigator.screenName === 'PinLogin') {
        dispatch(pinChanged(pin));
        await load(login(pin), 1);
      }
    }
  }
}

/** Unlocks the app or logs in. Returns false if the user's account is deleted. */
async function enter(): Promise<boolean> {
  await readAll();
  const {beliefs, name} = holder;
  if (isAt('LOGGED_OUT') && beliefs.account[0] === 'open') {
    sandbox.fates = {};
    await logIn();
    if (appNavigator.screenName === 'WrongFlowInterstitial' && beliefs.account.length > 1) {
      beliefs.account = ['deleted'];
    }
  }
  for (const pin of beliefs.pin) {
    if (isAt('PIN_LOCK')) {
      // Without a stored PIN hash, the app first has to fetch it.
      await load(completedPinEntry(pin), 4);
    }
  }
  const isIn = isAt('LOGGED_IN');
  if (isIn) {
    while (!getState().bootstrap.payload) {
      // The settings can't be opened yet.
      await fastClock.wait(0.1);
    }
    holder.traces.add(`${getState().auth.accessToken}`);
  } else if (beliefs.account[0] === 'open') {
    faults.push(`${name} can't enter. The gate is ${getGate(getState())}`);
  }
  return isIn;
}

const steps: Record<string, (...values: string[]) => unknown> = {
  async changePin(fate, readFate, current, index) {
    sandbox.fates = {'PUT pin': fate as FateName, 'GET v2/bootstrap': readFate as FateName};
    appNavigator.goTo('UpdatePin');
    if (!getState().updatePin.isAwaitingNetworkRequest) {
      const oldPin = current === 'wrong' ? WRONG_PIN : holder.beliefs.pin[0];
      const newPin = PINS[holder.name]?.[Number(index)] ?? '';
      dispatch(pinForm.updateOldPinAction(oldPin ?? ''));
      dispatch(pinForm.updateNewPinAction(newPin));
      submit('pin', newPin, fate);
      await load(pinForm.submitNewPinAction());
    }
  },

  async changeEmail(fate, readFate, word) {
    sandbox.fates = {'PUT profile': fate as FateName, 'GET profile': readFate as FateName};
    appNavigator.goTo('EmailEdit');
    if (!getState().emailEdit.isAwaitingNetworkRequest) {
      const email = `${holder.name}.${word}@correo.example`;
      dispatch(updateEditedEmailAction(email));
      submit('email', email, fate);
      await load(submitEmailAction());
    }
  },

  async changePhone(fate, readFate, digit) {
    sandbox.fates = {
      'PUT update/phone/confirm-sms-code': fate as FateName,
      'GET profile': readFate as FateName,
    };
    if (!getState().onboarding.isAwaitingNetworkRequest) {
      const phone = `${holder.user.firstPhone.slice(0, -1)}${digit}`;
      appNavigator.goTo('PhoneEdit');
      dispatch(verification.updatePhoneNumberWhileLoggedIn(phone));
      await load(phoneForm.createCodeForUpdatedPhone());
      dispatch(verification.updateVerificationCode('12345'));
      submit('phone', phone, fate);
      await load(phoneForm.confirmCodeForUpdatedPhone());
    }
  },

  async deleteAccount(fate, readFate) {
    sandbox.fates = {
      'DELETE v2/app/user/:uuid/delete': fate as FateName,
      'GET v2/bootstrap': readFate as FateName,
    };
    appNavigator.goTo('Security');
    if (!getState().auth.isDeletingAccount) {
      submit('account', 'deleted', fate);
      await load(deleteAccount());
    }
  },

  /** Hands the phone to a user, who then tries to log in. */
  async handOver(name, logoutFate, codeFate, pinFate) {
    sandbox.fates = {
      'DELETE logout': logoutFate as FateName,
      'PUT code/confirm': codeFate as FateName,
      'POST login/pin': pinFate as FateName,
    };
    if (!isAt('LOGGED_OUT')) {
      await load(logout());
      await untilLoggedOut();
      holder.changes = {};
    }
    holder = people[`${name}`] as Person;
    await logIn();
    const {errorMessages, isAwaitingNetworkRequest} = getState().onboarding;
    const isExplained = isAwaitingNetworkRequest || Object.values(errorMessages).some(Boolean);
    if (isAt('LOGGED_OUT') && appNavigator.screenName !== 'WrongFlowInterstitial' && !isExplained) {
      faults.push(`${name} hasn't read why the login has failed`);
    }
    sandbox.fates = {};
  },

  wait: seconds => fastClock.wait(Number(seconds)),
  goHome: () => appNavigator.goTo('Home'),
  async restart() {
    await openApp();
    await enter();
  },
};

function findWrongBeliefs({name, user, beliefs, changes}: Person) {
  const account = findUser(user.phone) === user ? 'open' : 'deleted';
  const truth: Record<Detail, string> = {...user, account};
  for (const detail of DETAILS) {
    if (!beliefs[detail].includes(truth[detail])) {
      faults.push(`${name}'s ${detail} is ${truth[detail]}, and not ${beliefs[detail]}`);
    }
    if (changes[detail] && !changes[detail].mayHaveFailed) {
      faults.push(`${name} has read nothing about the new ${detail}`);
    }
  }
}

async function findWrongProfile() {
  await load(launchPersonalInfoAction(), 3);
  const {email, phoneNumber} = getState().personalInfo.payload ?? {};
  const {user} = holder;
  if (email !== user.email || readPhoneNumber(phoneNumber ?? '').number !== user.phone) {
    faults.push(`The profile shows ${email} and ${phoneNumber}`);
  }
}

/** Watches what the app sends, and delays what it reads, so that changes can overtake it. */
function interceptRequests() {
  const send = globalThis.fetch;
  globalThis.fetch = async (url, options) => {
    if (!String(url).endsWith('logout')) {
      findTraces('request', `${url} ${JSON.stringify(options)}`);
    }
    const response = await send(url, options);
    if (options?.method === 'GET') {
      await new Promise(resolve => setTimeout(resolve, 1200));
    }
    return response;
  };
}

async function play(walk: string[]): Promise<string[]> {
  [faults, transcript] = [[], []];
  localStorage.clear();
  sandbox.closeAccounts(Object.values(people).map(({user}) => user.phone));
  sandbox.open({onChange: request => transcript.push(`  sends: ${request}`)});
  interceptRequests();
  const ana = await createPerson('ana', '+525590001180');
  people = {ana, eva: await createPerson('eva', '+525590002290')};
  holder = ana;
  const stop = hostToasts(({title}) => read(title));
  await openApp();
  for (const step of walk) {
    const [name = '', ...values] = step.split(' ');
    if (name === 'handOver' || (await enter())) {
      transcript.push(step);
      await steps[name]?.(...values);
      await readAll();
    }
  }
  transcript.push('the end');
  sandbox.fates = {};
  for (let minute = 0; minute < 4; minute++) {
    await fastClock.wait(60);
    await readAll();
  }
  Object.values(people).forEach(findWrongBeliefs);
  if (await enter()) {
    await findWrongProfile();
    await steps.restart?.();
  }
  stop();
  return faults.length > 0 ? ['', ...transcript, '', ...new Set(faults)] : [];
}

const FORMER_FAULTS = [
  // The app said that it wasn't available, so that the user expected no deletion.
  ['deleteAccount late lost'],
];

/** Only loans need a code. */
const FATES = FATE_NAMES.filter(name => name !== 'needsCode');

const count = Number(process.env.WALKS ?? 100);
jest.setTimeout(60_000 + count * 1000);

test('after random walks, the back end has what the users have read, and neither finds traces of the other', async () => {
  fastClock.start();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(crashReports, 'recordError').mockImplementation(error => {
    faults.push(`The app has reported an error: ${error.stack}`);
  });
  const walks = Array.from({length: count}, (_, seed) =>
    createWalk(seed, pick => {
      const fates = () => `${pick(FATES)} ${pick(['answered', 'slow', 'lost'])}`;
      const topics = [
        () => `changePin ${fates()} ${pick(['right', 'right', 'wrong'])} ${pick([0, 1])}`,
        () => `changeEmail ${fates()} ${pick(['first', 'second'])}`,
        () => `changePhone ${fates()} ${pick([0, 1])}`,
        () => `deleteAccount ${fates()}`,
        () => `handOver ${pick(['ana', 'eva'])} ${pick(FATES)} ${pick(FATES)} ${pick(FATES)}`,
      ];
      const leave = () => pick(['restart', 'restart', 'goHome', `wait ${pick([8, 20, 100, 130])}`]);
      const choices = [pick(topics), pick(topics), leave];
      return () => pick(choices)();
    }),
  );
  await playAll([...FORMER_FAULTS, ...walks], play);
});
