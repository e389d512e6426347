import {identityCapture} from '#/platform/identityCapture';
import {fastClock} from '#/testing/fastClock';
import {createWalk, type Pick, playAll} from '#/testing/randomWalks';
import {FATE_NAMES, type FateName, sandbox} from '#/testing/sandbox';
import {signedOutApp} from '#/testing/signedOutApp';
import {makeNewUser, openAccount} from '../../../../sandbox/users';

/*
 * Random walks of a user who has lost their PIN, their phone or both. They change their mind about the new ones,
 * lose the connection and restart the app. In the end, they must be able to sign in with what they have read.
 */

const CURP = 'SALA900507MJCLNN01';
const OLD = {PIN: '2580', phone: '5598700011'};
const PINS = [OLD.PIN, '7391', '8264'];
const PHONES = [OLD.phone, '5598700012', '5598700013'];

/** The requests that change the account, and what they change. */
const CHANGES: Record<string, Secret[]> = {
  'PUT recovery/pin': ['PIN'],
  'PUT recovery/phone/confirm-sms-code': ['phone'],
  'POST recovery/user-without-credentials/draft': ['PIN', 'phone'],
  'POST recovery/onfido/create-check': [],
};
const OTHER_REQUESTS = [
  'POST code/send',
  'PUT code/confirm',
  'POST login/pin',
  'POST recovery/start',
  'GET recovery/code',
  'GET recovery/curp/:curp/exists',
  'POST recovery/phone/curp/send-email-verification',
  'PUT recovery/phone/confirm-email-verification',
  'POST recovery/phone/send-sms-code',
  'POST recovery/phone/confirm-pin',
  'POST recovery/v2/phone/send-sms-code',
  'PUT recovery/v2/phone/confirm-sms-code',
  'POST recovery/onfido/create-applicant',
];
const FATES = FATE_NAMES.filter(name => name !== 'needsCode');

type Secret = keyof typeof OLD;

const {getFields, getScreen, getText, press, type, typePin, wait} = signedOutApp;

/** The secrets that the user has lost. */
let lost: Secret | 'both' | 'nothing' = 'nothing';
/** The new PIN and phone number that the user wants to type, and those that they have typed. */
let wanted = OLD;
let typed = OLD;
/** The values that may be valid, according to the messages. The user tries the first one first. */
let valid = {PIN: [OLD.PIN], phone: [OLD.phone]};
/** The value of `valid` before the latest change. */
let validBefore = valid;
let hasSentChange = false;
let lastScreen: string | undefined;
let transcript: string[] = [];

const tryNext = (secret: Secret) => {
  const [first = '', ...others] = valid[secret];
  valid = {...valid, [secret]: [...others, first]};
};

function handleRequest(request: string) {
  transcript.push(`  sends: ${request}`);
  const change = Object.keys(CHANGES).find(name => request.startsWith(name));
  if (!change) {
    return;
  }
  hasSentChange = true;
  const secrets = CHANGES[change] ?? [];
  validBefore = secrets.length > 0 ? valid : validBefore;
  for (const secret of secrets) {
    valid = {...valid, [secret]: [...new Set([typed[secret], ...valid[secret]])]};
  }
}

/** Reads the result of a change on the current screen. */
function readScreen() {
  const screen = getScreen();
  const text = getText();
  transcript.push(`  ${screen}: ${text.slice(-200)}`);
  if (screen === 'LOGGED_IN') {
    if (lastScreen === 'AccountRecoveryPinConfirmation') {
      valid = {...valid, PIN: [typed.PIN]};
    } else if (/NewPhoneVerification$|RecoveryPinLogin/.test(lastScreen ?? '')) {
      valid = {...valid, phone: [typed.phone]};
    }
  } else if (/RecoveryPinEntry|NewPhoneVerification$/.test(screen ?? '')) {
    if (/Hoy no se puede/.test(text)) {
      valid = validBefore;
    }
  }
}

/** Types the PIN that the user believes in. If it was wrong, tries the next one. */
function typeOldPin() {
  if (/Ese no es tu NIP/.test(getText())) {
    tryNext('PIN');
  }
  return typePin(valid.PIN[0] ?? '');
}

/** Returns the phone number among these texts. */
const findPhone = (...texts: string[]) =>
  PHONES.find(phone => texts.join().replaceAll(' ', '').includes(phone)) ?? '';

const typeCode = (code: string) => () => {
  type({Code: code});
  return press(/^(continue|next)$/i);
};

/** How the user fills in each screen. On all others, they just press the main button. */
const forms: Record<string, () => Promise<unknown>> = {
  PhoneEntry() {
    type({'Enter your phone number': valid.phone[0] ?? ''});
    return press(lost === 'phone' || lost === 'both' ? /^New number/ : /^Continue/);
  },
  MobileVerificationEntry: typeCode('12345'),
  WrongFlowInterstitial() {
    // This phone number has no account.
    tryNext('phone');
    return press(/^Dismiss/);
  },
  PinLogin: () => (lost === 'PIN' ? press(/^Forgot PIN/) : typeOldPin()),
  AccountRecoveryEmailPin: typeCode('ABC-123'),
  async AccountRecoveryPinEntry() {
    const isTyped = await typePin(wanted.PIN);
    typed = isTyped ? {...typed, PIN: wanted.PIN} : typed;
    return isTyped;
  },
  AccountRecoveryPinConfirmation: () => typePin(wanted.PIN),
  PhoneRecoveryCurpEntry() {
    type({CURP});
    return press(/^Continue/);
  },
  async AccountRecoveryAccessToEmailChoice() {
    await press(lost === 'both' ? /^I don't have access/ : /^I have access/);
    return press(/^Continue/);
  },
  PhoneRecoveryPinEntry: typeOldPin,
  AccountRecoveryEmail: typeCode('ABC-123'),
  AccountRecoveryNewPhoneEntry() {
    type({'Please enter your new number below': wanted.phone});
    typed = {...typed, phone: findPhone(...Object.values(getFields()))};
    return press(/^Continue/);
  },
  AccountRecoveryNewPhoneVerification: typeCode('12345'),
  AccountRecoveryPinLogin: typeOldPin,
  AccountRecoveryNewPhoneVerificationV2: typeCode('12345'),
  AccountRecoveryUpdateCredentialsScreen() {
    const digits = [...wanted.PIN].map((digit, index) => [
      `Please create a new 4-digit PIN: ${index + 1} / 4`,
      digit,
    ]);
    type({
      Email: 'ana@correo.example',
      'Phone number': wanted.phone,
      ...Object.fromEntries(digits),
    });
    // The form may still be locked, with earlier texts.
    const texts = Object.values(getFields());
    typed = {PIN: texts.filter(text => text.length === 1).join(''), phone: findPhone(...texts)};
    return press(/^Confirm/);
  },
  async AccountRecoveryINEVerification() {
    const isPressed = await press(/^(accept and continue|try again)$/i);
    if (getScreen() === 'AccountRecoveryVerificationInProgress') {
      // The user waits until their identity is verified.
      await wait(8);
      valid = {PIN: [typed.PIN], phone: [typed.phone]};
    }
    return isPressed;
  },
  AccountRecoveryVerificationInProgress: signedOutApp.open,
  AccountRecoveryWrongCurpError: signedOutApp.open,
};

/** Fills in the current screen, and presses its main button. */
async function pressOn() {
  lastScreen = getScreen();
  const fillIn = document.querySelector('dialog') ? undefined : forms[lastScreen ?? ''];
  if (!(await (fillIn ? fillIn() : press(/^(sign in|ok|start again|recover account)$/i)))) {
    await wait(8);
  }
  readScreen();
}

const steps: Record<string, (...values: string[]) => unknown> = {
  async goOn(fate = 'answered') {
    const requests = [...Object.keys(CHANGES), ...OTHER_REQUESTS];
    sandbox.fates = Object.fromEntries(requests.map(name => [name, fate as FateName]));
    await pressOn();
  },
  /** Continues a recovery until the app has sent a request that changes the account. */
  async recover(secret, pin = '', phone = '', fate = 'answered') {
    lost = secret as typeof lost;
    wanted = {PIN: pin, phone};
    sandbox.fates = Object.fromEntries(Object.keys(CHANGES).map(name => [name, fate as FateName]));
    hasSentChange = false;
    for (let count = 0; count < 15 && !hasSentChange; count++) {
      await pressOn();
    }
  },
  goBack: () => press(/^Back$/),
  wait: seconds => wait(Number(seconds)),
  restart: signedOutApp.open,
  /** Waits until all requests have arrived, and starts to sign in. */
  async end() {
    await wait(260);
    readScreen();
    lost = 'nothing';
    await signedOutApp.open();
  },
};

async function play(walk: string[]) {
  [lost, wanted, typed, transcript] = ['nothing', OLD, OLD, []];
  valid = {PIN: [OLD.PIN], phone: [OLD.phone]};
  validBefore = valid;
  localStorage.clear();
  sandbox.open({onChange: handleRequest});
  sandbox.closeAccounts(PHONES.map(phone => `+52${phone}`));
  const user = makeNewUser(`+52${OLD.phone}`);
  openAccount(user, {curp: CURP, email: 'ana@correo.example'});
  await signedOutApp.open();
  for (const step of [...walk, 'end', ...Array(25).fill('goOn')]) {
    const [name = '', ...values] = step.split(' ');
    if (getScreen() === 'LOGGED_IN') {
      if (lost === 'nothing') {
        break;
      }
      await signedOutApp.open();
    }
    transcript.push(step);
    await steps[name]?.(...values);
  }
  return getScreen() === 'LOGGED_IN'
    ? []
    : ['', ...transcript, '', `${user.phone} ${user.pin}, but read ${JSON.stringify(valid)}`];
}

const recover = (pick: Pick) =>
  ['recover', pick(['PIN', 'phone', 'both']), pick(PINS), pick(PHONES), pick(FATES)].join(' ');

/** The number of random walks. Each takes about a second, because it renders real screens. */
const count = Number(process.env.WALKS ?? 10);

/** Walks that have led to faults. */
const formerFaults = [
  // The app said that it was verifying documents that the back end had never received.
  ['recover both 7391 5598700012 answered', 'goOn lost', 'goOn refused'],
  ['recover phone 2580 5598700012 slow', 'goBack', 'recover phone 2580 5598700013 hanging'],
  ['recover PIN 7391 5598700012 slow', 'goBack', 'recover PIN 8264 5598700012 slow'],
  ['recover phone 2580 5598700012 refused', 'recover phone 2580 5598700012 hanging'],
  [
    'recover phone 8264 5598700013 late',
    'recover phone 2580 5598700012 hanging',
    'recover phone 2580 5598700013 answered',
    'recover both 7391 5598700012 answered',
    'goOn hanging',
    'recover phone 2580 5598700012 answered',
  ],
];

test(
  'after random walks, the user can sign in with the phone and the PIN that they believe in',
  async () => {
    jest.spyOn(identityCapture, 'captureWithOnfido').mockResolvedValue(true);
    fastClock.start();
    const walks = Array.from({length: count}, (_, seed) =>
      createWalk(
        seed,
        pick => () =>
          pick([
            recover(pick),
            recover(pick),
            `goOn ${pick(FATES)}`,
            pick(['goBack', 'wait 8', 'wait 60', 'restart']),
          ]),
      ),
    );
    await playAll([...formerFaults, ...walks], play);
  },
  60_000 + count * 5000,
);
