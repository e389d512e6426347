import {hostToasts, type Toast} from '#/core/toasts';
import {loggedIn, resumedSession, setCredentials} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {readAlert} from './alert';
import {appNavigator} from './appNavigator';
import {fastClock} from './fastClock';
import {createWalk, type Pick, playAll} from './randomWalks';
import {sandbox} from './sandbox';
import {closeApp, createStore} from './store';

/*
 * Simulates unlucky days of a user: requests and responses get lost, the user corrects forms, goes back and closes
 * the app. In the end, the back end must have done exactly what the user has read.
 */

/**
 * A form that the user has confirmed. Confirming the same form again is the same wish, until the user has read
 * its result.
 */
interface Wish {
  /** The text of the form, in the same words as the back end's record of it (see `Rules.listDone`). */
  form: string;
  /** Every message about the wish contains this text or matches this pattern. */
  name: string | RegExp;
  result?: 'made' | 'not made';
}

interface Rules {
  /** The steps by their names. A walk contains lines such as "borrow late 500". */
  steps: Record<string, (...values: string[]) => unknown>;
  /** Each returns a random step. A walk mixes two of them, so that its steps affect each other. */
  topics: ((pick: Pick) => string)[];
  /** Walks that have led to faults. */
  formerFaults?: string[][];
  /** Prepares the back end for a walk. */
  prepare?: () => void;
  /** Returns what the back end has done during the walk, in the words of `Wish.form`. */
  listDone: () => string[];
  /** Returns the error message of each form. The keys are the first words of `Wish.form`. */
  readErrors: () => Record<string, string>;
  /** Removes the error messages, because the user has read them. */
  clearErrors: () => void;
  /** Returns what the current success screen shows. By default, its parameters. */
  readSuccess?: () => string;
  /** Returns the result that any other screen shows. */
  readScreen?: () => string;
  /** Called with each text that the user reads in an alert or a toast. */
  onRead?: (text: string) => void;
}

let wishes: Wish[] = [];
let faults: string[] = [];
/** Whether the latest form was confirmed. If not, its error is about an earlier request, such as for an offer. */
let isFormConfirmed = false;
let onRead: Rules['onRead'];
/** The steps of the walk, with all requests that change data and all messages that the user has read. */
let transcript: string[] = [];
/** The steps that haven't led to a request yet. If one never does, it tests nothing. */
let idleSteps = new Set<string>();

export const simulation = {
  store: undefined as never as ReturnType<typeof createStore>,
  addFault: (fault: string) => faults.push(fault),
};

/** The user confirms a form. */
export function confirm(wish: Wish) {
  isFormConfirmed = true;
  const same = wishes.find(({form, result}) => form === wish.form && !result);
  // Errors on the form are about the wish that was confirmed last.
  wishes = [...wishes.filter(other => other !== same), same ?? wish];
}

const SUCCESS = /^(It was made|Your loan is ready)|You only need the card/;
const FAILURE = /^It wasn't made|Hoy no se puede$/;
const UNKNOWN = /^We don't know yet/;

const TOAST_PREFIXES: Partial<Record<Toast['type'], string>> = {
  success: 'It was made: ',
  // If this says that an earlier attempt has failed, the app continues with the new one.
  warning: 'Warning: ',
};

const isNamedIn =
  (text: string) =>
  ({name}: Wish) =>
    typeof name === 'string' ? text.includes(name) : name.test(text);

/**
 * The user reads a text, and takes it for the result of their latest wish that it fits. If a form shows the text,
 * it is about the wishes for that form.
 */
export function read(text: string, fitting = wishes.filter(isNamedIn(text))) {
  const line = `  reads: ${text}`;
  if (text && transcript.at(-1) !== line) {
    transcript.push(line);
  }
  const latest = fitting.at(-1);
  if (latest && UNKNOWN.test(text)) {
    // Below this alert, the form may show why the latest attempt was rejected.
    latest.result = undefined;
    return;
  }
  const wish = fitting.findLast(({result}) => !result);
  const earlier = fitting.findLast(other => other !== wish && other.result !== 'not made');
  if (wish && /not charged again/.test(text)) {
    // Without an earlier wish, the user has confirmed the same one twice.
    wish.result = earlier ? 'not made' : 'made';
    (earlier ?? wish).result = 'made';
  } else if (wish && SUCCESS.test(text)) {
    wish.result = 'made';
  } else if (wish && FAILURE.test(text)) {
    wish.result = 'not made';
  }
}

/** Passes on the alerts that are about to disappear. */
function readOpenAlerts() {
  for (const alert of document.querySelectorAll('dialog')) {
    onRead?.(alert.textContent ?? '');
  }
}

/** Starts the app, and closes it first if it was open. */
async function openApp(action: {type: string}) {
  readOpenAlerts();
  await closeApp(simulation.store);
  sandbox.closeConnections();
  document.body.replaceChildren();
  appNavigator.open('Home');
  const store = createStore();
  simulation.store = store;
  store.dispatch(setCredentials({accessToken: sandbox.issueToken(), authAction: 'API'}));
  store.dispatch(verifiedLockScreenPin());
  store.dispatch(action);
  store.dispatch(bootstrap());
  await fastClock.wait(6);
}

const commonSteps: Rules['steps'] = {
  async pressInAlert(button) {
    read(readAlert());
    onRead?.(readAlert());
    const buttons = document.querySelectorAll<HTMLElement>('dialog:first-of-type button');
    (buttons[Number(button)] ?? buttons[0])?.click();
    // Some buttons open what the alert was about.
    appNavigator.opened = [];
    await fastClock.wait(0.1);
  },
  wait: seconds => fastClock.wait(Number(seconds)),
  goHome: () => readAlert() || appNavigator.goTo('Home'),
  restart: () => openApp(resumedSession()),
};

/** The steps after a walk, in which the user waits for all results. */
const END: string[] = Array(7).fill(['wait 60', 'pressInAlert 0']).flat();

function findFaults(done: string[]) {
  const isPending = simulation.store
    .getState()
    .pendingOperations.some(({succeededAt}) => !succeededAt);
  for (const name of new Set([...done, ...wishes.map(({form}) => form)])) {
    const results = wishes.flatMap(({form, result}) => (form === name ? [result] : []));
    const count = done.filter(form => form === name).length;
    const isUnknown = isPending && results.includes(undefined);
    if (!isUnknown && count !== results.filter(result => result === 'made').length) {
      faults.push(`${name} was done ${count} times, but the user has read: ${results}`);
    }
  }
  if (readAlert()) {
    faults.push(`The alerts don't end: ${readAlert()}`);
  }
}

const readParameters = () => JSON.stringify(appNavigator.params) ?? '';

const createPlay = ({readSuccess = readParameters, ...rules}: Rules) =>
  async function play(walk: string[]): Promise<string[]> {
    [wishes, faults, transcript] = [[], [], []];
    ({onRead} = rules);
    localStorage.clear();
    let latestStep = '';
    sandbox.open({
      onChange(request) {
        transcript.push(`  sends: ${request}`);
        idleSteps.delete(latestStep);
      },
    });
    rules.prepare?.();
    const stop = hostToasts(({type, title, text = ''}) => {
      const message = `${TOAST_PREFIXES[type] ?? ''}${title} ${text}`.trim();
      read(message);
      onRead?.(message);
    });
    await openApp(loggedIn());
    const steps = {...commonSteps, ...rules.steps};
    for (const [index, step] of [...walk, ...END].entries()) {
      const [name = '', ...values] = step.split(' ');
      if (index < walk.length) {
        transcript.push(step);
      }
      latestStep = rules.steps[name] ? name : latestStep;
      if (rules.steps[name] && readAlert()) {
        // An alert covers the form.
        await commonSteps.pressInAlert?.('0');
      }
      if (!rules.steps[name] || !readAlert()) {
        isFormConfirmed &&= !rules.steps[name];
        await steps[name]?.(...values);
        await fastClock.wait(0.1);
      }
      for (const [kind, message] of Object.entries(rules.readErrors())) {
        const wish = wishes.findLast(({form}) => form.startsWith(kind));
        if (message && wish && isFormConfirmed) {
          const same = wishes.filter(({form}) => form === wish.form);
          read(`It wasn't made: ${message}`, same);
        }
      }
      rules.clearErrors();
      if (appNavigator.opened.some(screen => /Succe(ss|eded)|Confirmation/.test(screen))) {
        const text = readSuccess();
        read(text && `It was made: ${text}`);
      }
      read(rules.readScreen?.() ?? '');
      appNavigator.opened = [];
    }
    stop();
    findFaults(rules.listDone());
    return faults.length > 0 ? ['', ...transcript, '', ...faults] : [];
  };

/** The number of random walks. `WALKS=3000 npm run test:unit -- walks` tries more of them. */
const count = Number(process.env.WALKS ?? 100);

/** Plays random walks, and throws an error that contains the shortest walk to a fault. */
export async function simulate(rules: Rules) {
  fastClock.start();
  const waitOrLeave = (pick: Pick) =>
    pick([
      `pressInAlert ${pick([0, 1])}`,
      `pressInAlert ${pick([1, 2])}`,
      `wait ${pick([8, 20, 50, 130])}`,
      pick(['restart', 'goHome', 'wait 8']),
    ]);
  const walks = Array.from({length: count}, (_, seed) =>
    createWalk(seed, pick => {
      const topics = [pick(rules.topics), pick(rules.topics), waitOrLeave, waitOrLeave];
      return () => pick(topics)(pick);
    }),
  );
  // Steps without values are events at the back end, such as a transfer.
  idleSteps = new Set(Object.keys(rules.steps).filter(name => rules.steps[name]?.length));
  await playAll([...(rules.formerFaults ?? []), ...walks], createPlay(rules));
  if (count >= 100) {
    expect([...idleSteps]).toEqual([]);
  }
}

jest.setTimeout(60_000 + count * 1000);
