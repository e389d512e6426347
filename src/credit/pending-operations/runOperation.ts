import {isMissing, isOutcomeUnknown} from '#/api/errors';
import {handleApiError, reportUnlessApiError, toApiError} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import {getTime} from '#/core/backEndTime';
import {refetchLater} from '#/core/cachedRecords';
import {
  call,
  delay,
  put,
  type SagaGenerator,
  select,
  takeEvery,
  takeLeading,
  wrapInTask,
} from '#/core/effects';
import {getCurrentScreen, isInFront} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {storeReference} from '#/core/storeReference';
import {hideToasts, showToast, showWarningToast, type Toast} from '#/core/toasts';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {type AlertButton, isAlertOpen, showAlert} from '#/platform/showAlert';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {finishBlockingNetworkRequest, startBlockingNetworkRequest} from '../actions';
import {handleAction} from '../card-payment/cardActionHandler';
import {refreshCredit} from '../refreshCredit';
import {
  type FetchedStatus,
  loadedPendingOperations,
  type PendingOperation,
  resumeOperation,
  type SendRequest,
  setPendingOperation,
} from './actions';
import {withWords} from './pendingAfterLogout';
import {deleteOperation, saveOperation, untilRecordIsComplete} from './record';

/*
 * How a saga asks for what can't be taken back: a loan, an order, a withdrawal.
 *
 *     if (yield* mayBegin(loans, subject)) {...}    before it is drawn up
 *     const {isMade, answer} = yield* undertake(loans, {id, subject, title, amount}, () =>
 *       requireAnswer(api.confirmDirectLoan, loanInfo),
 *     );
 *
 * What was asked for is written down first, and struck out by a clear answer alone. Without one the
 * person hears what became of it as soon as anybody can tell, also after the app was started anew or
 * they have signed in again.
 */

/** Something that is asked for, and can be found again when its answer was lost. */
export interface OperationKind {
  name: string;
  /** Asks the back end whether it was made. Fails when nobody answers that. */
  fetchStatus: (operation: PendingOperation) => SagaGenerator<FetchedStatus>;
  /** The back end knows it again by its `id`: who asks for the very same twice gets it once. */
  isIdempotent?: boolean;
  /**
   * Asks for the very same again, also after a restart. The back end answers as it did the first time,
   * so its answer is clear.
   */
  getRetry?: (operation: PendingOperation) => SendRequest | undefined;
  /** Another may be made while one is in doubt, if the person knows that it may be the second. */
  allowsDuplicate?: boolean;
  /** What to do while nobody can tell, if not just to wait. */
  unconfirmedText?: TranslationKey;
  /** Leads to it, or to where it will show if it was made. */
  open: (operation: PendingOperation, isMade: boolean) => void;
  /** The button that does so. */
  openText: TranslationKey;
  /** The same once it was made, if it says something else then. */
  openSucceededText?: TranslationKey;
  /** What to do when it wasn't made, if not just the same again. */
  failedText?: TranslationKey;
  /** Tells analytics once that it was made. The answer is missing when it was lost. */
  report?: (operation: PendingOperation, answer?: object) => Generator;
  /** What is still to be done once it was made. It takes the place of the undertaking in the record. */
  createFollowUp?: (operation: PendingOperation) => PendingOperation;
}

export interface OperationOutcome<Answer> {
  /** False while nobody can tell, or if the person has heard of it: there is no more to tell. */
  hasSucceeded: boolean;
  /** Missing when it was lost, and the thing itself was found. */
  response?: Answer;
}

/** How long a request may be on its way that the phone has given up on. */
const LATEST_ARRIVAL_MS = 2 * 60_000;
/**
 * How long anybody waits for what nobody can tell, or for a bank. The back end knows a payment again for
 * an hour more.
 */
const LONGEST_DOUBT_MS = 23 * 60 * 60_000;
/** When the person hears that it takes longer than usual. */
const FIRST_WORD_MS = 15_000;
/** The same for who has waited before: an alert had the button, and no form is busy. */
const NEXT_WORD_MS = 1000;
const LONGEST_LOOK_MS = 15_000;
const PAUSES_BETWEEN_LOOKS_MS = [0, 2000, 4000];
const PAUSE_BEHIND_ALERT_MS = 500;

const getUnderWay = ({pendingOperations}: RootState) => pendingOperations;

export const findPendingOperation = (
  {pendingOperations}: RootState,
  {name}: OperationKind,
  id: string,
) => pendingOperations.find(operation => operation.kind === name && operation.id === id);

/** Whether it is in the record just as it was: nobody has heard of it, or asked for it again. */
const isUntouched = ({pendingOperations}: RootState, operation: PendingOperation): boolean =>
  pendingOperations.includes(operation);

const isLate = ({askedAt, isAsking}: PendingOperation): boolean =>
  !isAsking && getTime() - askedAt > LATEST_ARRIVAL_MS;

const isHopeless = ({askedAt, firstAskedAt = askedAt, isAsking}: PendingOperation): boolean =>
  !isAsking && getTime() - firstAskedAt > LONGEST_DOUBT_MS;

/** 'absent' is what isn't there, and may still come. */
type State = 'made' | 'unmade' | 'absent' | 'waiting' | 'unclear';

function* look({fetchStatus}: OperationKind, operation: PendingOperation): SagaGenerator<State> {
  try {
    const finding = yield* withTimeout(LONGEST_LOOK_MS, () => fetchStatus(operation));
    if (finding === 'waiting') {
      return finding;
    }
    if (finding === undefined) {
      return isLate(operation) ? 'unmade' : 'absent';
    }
    return finding ? 'made' : 'unmade';
  } catch (error) {
    reportUnlessApiError(error);
    return 'unclear';
  }
}

function* lookAFewTimes(kind: OperationKind, operation: PendingOperation): SagaGenerator<State> {
  let state: State = 'unclear';
  for (const pause of PAUSES_BETWEEN_LOOKS_MS) {
    yield* delay(pause);
    state = yield* call(look, kind, operation);
    if (state !== 'absent' && state !== 'unclear') {
      break;
    }
  }
  return state;
}

/** The undertaking as the person knows it: "Farmacia La Ceiba, $480.00". */
export const describeOperation = ({title, amount}: Pick<PendingOperation, 'title' | 'amount'>) =>
  amount ? `${title}, ${amount}` : title;

const tell = (title: TranslationKey, message: string, button?: AlertButton) =>
  showAlert({
    title: translate(title),
    message,
    buttons: [{text: translate('ui_close'), style: 'cancel'}, ...(button ? [button] : [])],
  });

/** Whether that is news: who asked for the same before the answer came may have heard that it was made. */
function* strikeMade(
  kind: OperationKind,
  operation: PendingOperation,
  answer?: unknown,
): SagaGenerator<boolean> {
  const {createFollowUp, report} = kind;
  if (!(yield* select(findPendingOperation, kind, operation.id))) {
    return false;
  }
  if (report) {
    yield* call(report, operation, answer as object | undefined);
  }
  if (createFollowUp) {
    yield* put(setPendingOperation(createFollowUp(operation)));
  }
  yield* call(deleteOperation, operation);
  return true;
}

export function* showSucceeded(kind: OperationKind, operation: PendingOperation) {
  const made = yield* call(withWords, operation);
  yield* call(strikeMade, kind, made);
  yield* call(refreshCredit);
  made.closeForm?.();
  tell('under_way_made', describeOperation(made), {
    text: translate(kind.openSucceededText ?? kind.openText),
    onPress: () => kind.open(made, true),
  });
}

/** Who asks for the same from now on might get it twice: they have to look for themselves. */
function* giveUp(operation: PendingOperation) {
  yield* call(deleteOperation, operation);
  showAlert({title: describeOperation(operation), message: translate('change_unclear')});
}

const getRepeat = (
  {getRetry}: OperationKind,
  operation: PendingOperation,
): SendRequest | undefined => operation.ask ?? getRetry?.(operation);

/** Leads back to the bank, or asks for the very same again if that does no harm. */
function getGoOnButton(
  kind: OperationKind,
  operation: PendingOperation,
  state: State,
): AlertButton | undefined {
  const canRepeat = !operation.isAsking && getRepeat(kind, operation);
  if (state === 'waiting' || canRepeat) {
    return {
      text: translate(state === 'waiting' ? 'under_way_bank_open' : 'under_way_repeat'),
      onPress: () => storeReference.dispatch(resumeOperation(operation)),
    };
  }
}

/** Promises to tell. The payload that is then fetched anew brings the next look. */
function* tellUnclear(kind: OperationKind, operation: PendingOperation, state: State) {
  yield* put(refetchLater(['bootstrap']));
  yield* call(saveOperation, {...operation, isToldUnclear: true});
  const say = (text: TranslationKey) => `${describeOperation(operation)}. ${translate(text)}`;
  const button = getGoOnButton(kind, operation, state);
  if (state === 'waiting') {
    tell('under_way_bank', say('under_way_bank_wait'), button);
  } else {
    const text = kind.unconfirmedText ?? (button ? 'under_way_may_repeat' : 'under_way_wait');
    const open = {text: translate(kind.openText), onPress: () => kind.open(operation, false)};
    tell('under_way_unclear', say(text), button ?? open);
  }
}

/** The kinds whose news somebody waits for. */
const followed = new Set<string>();

let slowToast: Toast | undefined;

/** In passing: an alert would lie over what whoever waits for its answer tells of it. */
function tellSlow(operation: PendingOperation) {
  const title = translate('under_way_slow');
  const text = `${describeOperation(operation)}. ${translate('under_way_slow_description')}`;
  slowToast = {type: 'warning', title, text};
  showToast(slowToast);
}

const hideSlow = () => slowToast && hideToasts(slowToast);

/** Asks for something, and hears what became of it. Fails when nothing was made. */
export const runOperation = wrapInTask(function* <Answer>(
  kind: OperationKind,
  request: Omit<PendingOperation, 'kind' | 'askedAt'>,
  ask: SendRequest<Answer>,
): SagaGenerator<OperationOutcome<Answer>> {
  if (!followed.has(kind.name)) {
    throw new Error(`followDoubts isn't called for ${kind.name}: nobody would hear how it ends`);
  }
  const earlier = yield* select(findPendingOperation, kind, request.id);
  if (earlier?.isAsking) {
    tellSlow(earlier);
    return {hasSucceeded: false};
  }
  const firstAskedAt = earlier?.firstAskedAt ?? getTime();
  let operation: PendingOperation = {
    ...request,
    facts: {...earlier?.facts, ...request.facts},
    kind: kind.name,
    askedAt: getTime(),
    firstAskedAt,
    isAsking: true,
    isToldUnclear: false,
    ask: kind.isIdempotent ? ask : undefined,
  };
  const screen = getCurrentScreen();
  yield* call(saveOperation, operation);
  const patienceMs = earlier ? NEXT_WORD_MS : FIRST_WORD_MS;
  const firstWord = setTimeout(() => {
    // Who has gone on would take it for what they do there. Whoever asked for the same meanwhile may
    // have heard that it was made.
    if (isInFront(screen) && isUntouched(storeReference.getState(), operation)) {
      tellSlow(operation);
    }
  }, patienceMs);
  function* keepFacts(facts: Record<string, string>) {
    // At the page of their bank, it is the person who is awaited.
    clearTimeout(firstWord);
    hideSlow();
    operation = {...operation, facts: {...operation.facts, ...facts}};
    yield* call(saveOperation, operation);
  }
  try {
    const response = (yield* call(ask, keepFacts, firstAskedAt)) as Answer;
    const isNews = yield* call(strikeMade, kind, operation, response);
    return isNews ? {hasSucceeded: true, response} : {hasSucceeded: false};
  } catch (error) {
    const isRefused = !isOutcomeUnknown(toApiError(error));
    // Its last try may have begun only now.
    const lost = {...operation, askedAt: getTime(), isAsking: false};
    // What was asked for twice may be refused because it was made the first time.
    const isClear = isRefused && (!earlier || (kind.getRetry !== undefined && isMissing(error)));
    const state = isClear ? 'unmade' : yield* call(lookAFewTimes, kind, lost);
    if (state === 'made') {
      return {hasSucceeded: yield* call(strikeMade, kind, operation)};
    }
    if (state === 'unmade' || (isRefused && state === 'absent')) {
      yield* call(deleteOperation, operation);
      throw error;
    }
    yield* call(tellUnclear, kind, lost, state);
    return {hasSucceeded: false};
  } finally {
    clearTimeout(firstWord);
    hideSlow();
    // Only a saga that was cancelled leaves it like this.
    if (yield* select(isUntouched, operation)) {
      yield* put(setPendingOperation({...operation, isAsking: false}));
    }
  }
});

/** An earlier payment may still go through, or have done so: another one is the person's choice. */
const agreesToPayTwice = (kind: OperationKind, operation: PendingOperation, state: State) =>
  new Promise<boolean>(resolve => {
    const button = getGoOnButton(kind, operation, state);
    const answer = (isAgreed: boolean, goOn?: () => void) => () => {
      resolve(isAgreed);
      goOn?.();
    };
    showAlert({
      title: translate(state === 'waiting' ? 'under_way_bank' : 'under_way_unclear'),
      message: `${describeOperation(operation)}. ${translate('under_way_twice')}`,
      buttons: [
        {text: translate('ui_close'), style: 'cancel', onPress: answer(false)},
        {text: translate('under_way_other'), onPress: answer(true)},
        ...(button ? [{...button, onPress: answer(false, button.onPress)}] : []),
      ],
    });
  });

/** Whether something else may be asked for beside what is in doubt. */
function* mayPass(
  kind: OperationKind,
  operation: PendingOperation,
  state: State,
): SagaGenerator<boolean> {
  if (state === 'waiting' || kind.allowsDuplicate) {
    return yield* call(agreesToPayTwice, kind, operation, state);
  }
  if (operation.isAsking) {
    tellSlow(operation);
    return false;
  }
  yield* call(tellUnclear, kind, operation, state);
  return false;
}

/** What the person goes on with, when the back end knows it again. */
interface Same {
  id: string;
  /** With another card, it isn't the same. */
  cardUuid?: string;
}

/**
 * Whether the person may ask for something. If the same was asked for before and is in doubt, they
 * first hear what became of it, unless they go on with just that.
 */
export function* canStartOperation(
  kind: OperationKind,
  subject: string,
  same?: Same,
): SagaGenerator<boolean> {
  yield* call(untilRecordIsComplete);
  const earlier = (yield* select(getUnderWay)).filter(
    operation => operation.kind === kind.name && operation.subject === subject,
  );
  for (const operation of earlier) {
    const state = yield* call(look, kind, operation);
    if (!(yield* select(isUntouched, operation))) {
      return false;
    }
    const isSame = operation.id === same?.id && operation.facts?.cardUuid === same.cardUuid;
    if (state === 'made') {
      yield* call(showSucceeded, kind, operation);
      return false;
    }
    if (state === 'unmade') {
      yield* call(deleteOperation, operation);
      showWarningToast({
        title: translate('under_way_unmade'),
        text: describeOperation(operation),
      });
    } else if (isHopeless(operation)) {
      yield* call(giveUp, operation);
      return false;
    } else if (!isSame && !(yield* call(mayPass, kind, operation, state))) {
      return false;
    }
  }
  return true;
}

/** Tells what became of something in doubt. That nobody can tell is told once, or whenever asked. */
function* settle(kind: OperationKind, operation: PendingOperation, isAsked = false) {
  const state = yield* call(look, kind, operation);
  if (!(yield* select(isUntouched, operation))) {
    return;
  }
  if (state === 'made') {
    yield* call(showSucceeded, kind, operation);
  } else if (state === 'unmade') {
    yield* call(deleteOperation, operation);
    showAlert({
      title: translate('under_way_unmade'),
      message: `${describeOperation(operation)}. ${translate(kind.failedText ?? 'under_way_ask_again')}`,
    });
  } else if (isHopeless(operation)) {
    yield* call(giveUp, operation);
  } else if (isAsked || !operation.isToldUnclear) {
    yield* call(tellUnclear, kind, operation, state);
  }
}

function* settleDoubts(kind: OperationKind) {
  const doubts = (yield* select(getUnderWay)).filter(({kind: name}) => name === kind.name);
  for (const {id} of doubts) {
    // Before they type their PIN nobody hears anything, and what they do at their bank still counts.
    yield* call(untilUnlocked);
    // News that waits behind an open alert would be lost with the app.
    while (isAlertOpen()) {
      yield* delay(PAUSE_BEHIND_ALERT_MS);
    }
    const operation = yield* select(findPendingOperation, kind, id);
    if (operation && !operation.isAsking) {
      yield* call(settle, kind, operation);
    }
  }
}

/** At their bank if that still has a question, or else by asking for the very same again. */
function* goOn(kind: OperationKind, id: string) {
  const operation = yield* select(findPendingOperation, kind, id);
  if (!operation || operation.isAsking) {
    return;
  }
  const {clientSecret} = {...operation.facts};
  const ask = getRepeat(kind, operation);
  if (clientSecret) {
    yield* call(handleAction, clientSecret);
  }
  if (clientSecret || isHopeless(operation)) {
    yield* call(settle, kind, operation, true);
  } else if (ask && (yield* runOperation(kind, operation, ask)).hasSucceeded) {
    yield* call(showSucceeded, kind, operation);
  }
}

/** Looks for what is in doubt as the app starts, and whenever the payload has been fetched anew. */
export function* watchUnconfirmed(kind: OperationKind) {
  followed.add(kind.name);
  yield* takeLeading([loadedPendingOperations, gotBootstrapResponse], () => settleDoubts(kind));
  yield* takeEvery(resumeOperation, function* ({payload}) {
    if (payload.kind === kind.name) {
      yield* withLoadingFlag(
        [startBlockingNetworkRequest, finishBlockingNetworkRequest],
        () => goOn(kind, payload.id),
        error => handleApiError(toApiError(error), describeOperation(payload)),
      );
    }
  });
}
