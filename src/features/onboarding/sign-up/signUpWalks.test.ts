import {fastClock} from '#/testing/fastClock';
import {createWalk, playAll} from '#/testing/randomWalks';
import {FATE_NAMES, type FateName, sandbox} from '#/testing/sandbox';
import {signedOutApp} from '#/testing/signedOutApp';
import {makeCurp} from '../../../../sandbox/curp';
import {nameOf, userWithToken} from '../../../../sandbox/users';
import {updateCurpDetailsPayload, updateOccupation} from './actions';

/*
 * Random walks of a user who signs up, corrects their details, loses the connection and restarts the app. In the
 * end, they must have one account, with the details that they have last confirmed.
 */

/** The texts that the user types, by the names of the fields. */
const DETAILS: Record<string, string> = {
  Email: 'ana@correo.example',
  'Phone number': '55 9870 0001',
  Code: '12345',
  'Name(s)': 'Ana',
  'Paternal last name': 'Salinas',
  'Maternal last name': 'Luna',
  'Year of birth': '1990',
  'What is your monthly income after taxes?': '15000',
  'Street, number and neighborhood': 'jacarandas',
  'Exterior number': '12',
  PIN: '7391',
};

/** The corrections that the user may make, and the screens where they can make them. */
const CORRECTIONS = [
  ['Email', 'luna@correo.example', 'PhoneAndEmailEntry'],
  ['Email', 'gloria@correo.example', 'PhoneAndEmailEntry'],
  ['Phone number', '55 9870 0002', 'PhoneAndEmailEntry'],
  ['Name(s)', 'Eva', 'CurpDetailsEntry'],
  ['Year of birth', '1991', 'CurpDetailsEntry'],
  ['Exterior number', '14', 'AddressCompletion'],
  ['PIN', '8264', 'SignupPinEntry'],
] as const;

const REQUESTS = [
  'POST code/send',
  'PUT code/confirm',
  'POST curp/generate',
  'GET v3/curp/validate',
  'GET address',
  'POST v4/signup',
];
const FATES = FATE_NAMES.filter(name => name !== 'needsCode');

const MAIN_BUTTON =
  /^(create account|continue|confirm|next|ok|start again|please try again\.|log in|sign up|try again)$/i;

const {choose, getFields, getScreen, getText, press, type, typePin, wait} = signedOutApp;

/** The details that the user types next. */
let details = DETAILS;
/** The details that the screens have shown last. */
let seen: Record<string, string> = {};
/** The details that the screens had shown at each sign-up request. */
let submissions: (typeof seen)[] = [];
/** Whether the user was told to log in, because an earlier attempt has created the account. */
let hasLoggedIn = false;
let transcript: string[] = [];

const getCurp = (texts: typeof seen) =>
  makeCurp({
    name: texts['Name(s)'],
    paternalLastName: texts['Paternal last name'],
    maternalLastName: texts['Maternal last name'],
    gender: 'F',
    stateOfBirth: 'Jalisco',
    dayOfBirth: 7,
    monthOfBirth: 5,
    yearOfBirth: Number(texts['Year of birth']),
  });

/** Describes an account in the same words as `describeAccount`. */
const describe = (texts: typeof seen) =>
  [
    texts.Email,
    `${texts['Name(s)']} ${texts['Paternal last name']} ${texts['Maternal last name']}`,
    getCurp(texts),
    texts['Exterior number'],
    texts.PIN,
  ].join(', ');

function describeAccount() {
  const {accessToken} = signedOutApp.store.getState().auth;
  const user = userWithToken(`Bearer ${accessToken}`, ['API']);
  return [user.email, nameOf(user), user.curp, user.homeAddress.buildingNumber, user.pin].join(
    ', ',
  );
}

/** Types what the user wants into the fields of the current screen. */
async function fillIn() {
  const screen = getScreen();
  type({...details, 'Enter your phone number': details['Phone number'] ?? ''});
  if (screen === 'CurpDetailsEntry') {
    const yearOfBirth = Number(details['Year of birth']);
    const birth = {dayOfBirth: 7, monthOfBirth: 5, yearOfBirth, stateOfBirth: 'Jalisco'};
    await choose(updateCurpDetailsPayload({...birth, gender: 'F'}));
    seen['Year of birth'] = String(yearOfBirth);
  } else if (screen === 'DocumentEntry' && !getFields().CURP) {
    // The CURP couldn't be generated.
    type({CURP: getCurp(seen) ?? ''});
  } else if (screen === 'OccupationEntryWithIncome') {
    await choose(updateOccupation('STUDENT'));
  }
  await wait(screen === 'AddressEntry' ? 1 : 0.1);
  Object.assign(seen, getFields());
}

async function goBackTo(screen: string) {
  for (let count = 0; count < 12 && getScreen() !== screen; count++) {
    await press(/^Back$/);
  }
}

/** Fills in the current screen, and presses its main button. */
async function pressOn() {
  const screen = getScreen();
  if (/Ese correo ya tiene/.test(getText())) {
    details = {...details, Email: 'sol@correo.example'};
  }
  await fillIn();
  let isPressed: boolean;
  if (screen === 'WrongCurpInterstitial') {
    // An earlier attempt has created the account, with the phone number that the user gave up after it.
    const current = details['Phone number'];
    const phone = submissions.find(
      submission => !submission['Phone number']?.includes(current ?? ''),
    );
    await goBackTo('PhoneAndEmailEntry');
    details = {...details, 'Phone number': phone?.['Phone number'] ?? ''};
    isPressed = true;
  } else if (screen === 'PinLogin') {
    hasLoggedIn = true;
    // The user tries the PINs that they have chosen, one after the other.
    submissions = [...submissions.slice(-1), ...submissions.slice(0, -1)];
    isPressed = await typePin(submissions[0]?.PIN ?? '');
  } else if (screen?.startsWith('SignupPin') && !document.querySelector('dialog')) {
    seen.PIN = details.PIN ?? '';
    isPressed = await typePin(seen.PIN);
  } else {
    isPressed = (await press(/Jacarandas/)) || (await press(MAIN_BUTTON));
  }
  if (!isPressed && screen === 'SignupErrorScreen' && getText()) {
    // The back end has rejected a detail, so the user goes through the forms again.
    await goBackTo('PhoneAndEmailEntry');
    isPressed = true;
  }
  if (!isPressed) {
    await wait(8);
  }
}

const steps: Record<string, (...values: string[]) => unknown> = {
  async goOn(fate = 'answered') {
    sandbox.fates = Object.fromEntries(REQUESTS.map(name => [name, fate as FateName]));
    await pressOn();
  },
  /** Continues until the app has sent the sign-up request. */
  async signUp(fate) {
    sandbox.fates = {'POST v4/signup': fate as FateName};
    const {length} = submissions;
    for (let count = 0; count < 15 && submissions.length === length; count++) {
      await pressOn();
    }
  },
  /** Returns to the screen of a detail, and changes it there. */
  async correct(index) {
    const [name, text, screen] = CORRECTIONS[Number(index)] ?? CORRECTIONS[0];
    await goBackTo(screen);
    details = {...details, [name]: text};
  },
  goBack: () => press(/^Back$/),
  wait: seconds => wait(Number(seconds)),
  restart: signedOutApp.open,
};

/** The most steps that a user needs from the first screen to home, including some errors. */
const LONGEST_WAY = 40;

async function play(walk: string[]) {
  [details, seen, submissions, transcript] = [DETAILS, {}, [], []];
  hasLoggedIn = false;
  localStorage.clear();
  sandbox.open({
    onChange(request) {
      transcript.push(`  sends: ${request}`);
      if (request.startsWith('POST v4/signup')) {
        submissions.push({...seen});
      }
    },
  });
  sandbox.closeAccounts(['+525598700001', '+525598700002']);
  await signedOutApp.open();
  for (const step of [...walk, ...Array(LONGEST_WAY).fill('goOn')]) {
    const [name = '', ...values] = step.split(' ');
    if (getScreen() === 'LOGGED_IN') {
      break;
    }
    transcript.push(step);
    await steps[name]?.(...values);
    transcript.push(`  ${getScreen()}: ${getText().slice(-200)}`);
  }
  if (getScreen() !== 'LOGGED_IN') {
    return ['', ...transcript, '', 'The user is stuck.'];
  }
  const account = describeAccount();
  const expected = submissions.map(describe);
  return (hasLoggedIn ? expected : expected.slice(-1)).includes(account)
    ? []
    : [
        '',
        ...transcript,
        '',
        `The account is ${account}, but the user has confirmed:`,
        ...expected,
      ];
}

/** The number of random walks. Each takes about a second, because it renders real screens. */
const count = Number(process.env.WALKS ?? 10);

test(
  'random walks lead to one account, with the details that the user has last confirmed',
  async () => {
    fastClock.start();
    const position = {coords: {latitude: 19.4, longitude: -99.1}};
    const getCurrentPosition = (onSuccess: (value: object) => void) => onSuccess(position);
    Object.assign(navigator, {geolocation: {getCurrentPosition}});
    const walks = Array.from({length: count}, (_, seed) =>
      createWalk(
        seed,
        pick => () =>
          pick([
            `signUp ${pick(FATES)}`,
            `signUp ${pick(FATES)}`,
            `correct ${pick([...CORRECTIONS.keys()])}`,
            `correct ${pick([...CORRECTIONS.keys()])}`,
            `goOn ${pick(FATES)}`,
            'goOn',
            pick(['goBack', 'wait 8', 'wait 60', 'restart']),
          ]),
      ),
    );
    // The account has the details of an earlier attempt, whose response was lost.
    const formerFaults = [
      ['signUp unanswered', 'correct 3'],
      ['signUp hanging', 'signUp hanging', 'correct 1', 'signUp unanswered', 'signUp hanging'],
    ];
    await playAll([...formerFaults, ...walks], play);
  },
  60_000 + count * 5000,
);
