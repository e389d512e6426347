import {isInDoubt} from '#/api/errors';
import {toApiError} from '#/api/requests';
import {call, delay, put, type SagaGenerator, select, takeLeading} from '#/core/effects';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {duringSession} from '#/session/duringSession';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {refreshCredit} from '../refreshCredit';
import {loadedUndertakings, recordUndertaking, type Undertaking} from './actions';
import {record, strike} from './record';

/*
 * How a saga asks for what can't be taken back: a loan, an order, a withdrawal.
 *
 *     if (yield* mayBegin(loans, subject)) {...}    before it is drawn up
 *     const {isMade, answer} = yield* undertake(loans, {id, subject, title, amount}, () =>
 *       requireAnswer(api.confirmDirectLoan, loanInfo),
 *     );
 *
 * What was asked for is written down first, and struck out by a clear answer alone. Without one the
 * person hears what became of it as soon as anybody can tell, also after the app was started anew.
 */

/** Something that is asked for, and can be found again when its answer was lost. */
export interface Kind {
  name: string;
  /**
   * Asks the back end whether it was made. `undefined` when it isn't there, but may still come.
   * Fails when nobody answers.
   */
  find: (undertaking: Undertaking) => SagaGenerator<boolean | undefined>;
  /** Leads to it, or to where it will show if it was made. */
  open: (undertaking: Undertaking, isMade: boolean) => void;
  /** The button that does so. */
  openText: TranslationKey;
  /** The same once it was made, if it says something else then. */
  madeText?: TranslationKey;
  /** What is still to be done once it was made. It takes the place of the undertaking in the record. */
  next?: (undertaking: Undertaking) => Undertaking;
}

export interface Outcome<Answer> {
  /** False while nobody can tell. The person has been told so. */
  isMade: boolean;
  /** Missing when it was lost, and the thing itself was found. */
  answer?: Answer;
}

/** Writes down what its kind needs to find it, as soon as that is known. */
export type KeepFacts = (facts: Record<string, string>) => SagaGenerator<void>;

/** How long a request may be on its way that the phone has given up on. */
const LATEST_ARRIVAL_MS = 2 * 60_000;
const PAUSES_BETWEEN_LOOKS_MS = [0, 2000, 4000];

const getUnderWay = ({underWay}: RootState) => underWay;

/** Whether it is in the record just as it was: nobody has heard of it, or asked for it again. */
const isUntouched = ({underWay}: RootState, undertaking: Undertaking): boolean =>
  underWay.includes(undertaking);

const isOverdue = ({askedAt, isAsking}: Undertaking) =>
  !isAsking && Math.abs(Date.now() - askedAt) > LATEST_ARRIVAL_MS;

/** `undefined` while nobody can tell. */
function* look({find}: Kind, undertaking: Undertaking): SagaGenerator<boolean | undefined> {
  try {
    const isMade = yield* call(find, undertaking);
    return isMade ?? (isOverdue(undertaking) ? false : undefined);
  } catch (error) {
    toApiError(error);
  }
}

function* lookAFewTimes(kind: Kind, undertaking: Undertaking) {
  for (const pause of PAUSES_BETWEEN_LOOKS_MS) {
    yield* delay(pause);
    const isMade = yield* call(look, kind, undertaking);
    if (isMade !== undefined) {
      return isMade;
    }
  }
}

/** The undertaking as the person knows it: "Farmacia La Ceiba, $480.00". */
export const describe = ({title, amount}: Pick<Undertaking, 'title' | 'amount'>) =>
  amount ? `${title}, ${amount}` : title;

function tell(isMade: boolean, {open, openText, madeText}: Kind, undertaking: Undertaking) {
  showAlert({
    title: translate(isMade ? 'under_way_made' : 'under_way_unclear'),
    message: isMade
      ? describe(undertaking)
      : `${describe(undertaking)}. ${translate('under_way_wait')}`,
    buttons: [
      {text: translate('ui_close'), style: 'cancel'},
      {
        text: translate((isMade && madeText) || openText),
        onPress: () => open(undertaking, isMade),
      },
    ],
  });
}

function* strikeMade({next}: Kind, undertaking: Undertaking) {
  if (next) {
    yield* put(recordUndertaking(next(undertaking)));
  }
  yield* call(strike, undertaking);
}

/** It was made, though no answer said so. */
function* tellMade(kind: Kind, undertaking: Undertaking) {
  yield* call(strikeMade, kind, undertaking);
  yield* call(refreshCredit);
  tell(true, kind, undertaking);
}

function* tellUnclear(kind: Kind, undertaking: Undertaking) {
  yield* call(record, {...undertaking, isToldUnclear: true});
  yield* call(untilUnlocked);
  tell(false, kind, undertaking);
}

/**
 * Asks for something, and hears what became of it. Fails when nothing was made: the back end has
 * refused it, or never got to know of it.
 */
export function* undertake<Answer>(
  kind: Kind,
  request: Omit<Undertaking, 'kind' | 'askedAt'>,
  ask: (keepFacts: KeepFacts) => SagaGenerator<Answer>,
): SagaGenerator<Outcome<Answer>> {
  const wasInDoubt = (yield* select(getUnderWay)).some(
    ({kind: name, id}) => name === kind.name && id === request.id,
  );
  let undertaking: Undertaking = {
    ...request,
    kind: kind.name,
    askedAt: Date.now(),
    isAsking: true,
  };
  yield* call(record, undertaking);
  function* keepFacts(facts: Record<string, string>) {
    undertaking = {...undertaking, facts: {...undertaking.facts, ...facts}};
    yield* call(record, undertaking);
  }
  try {
    const answer = (yield* call(ask, keepFacts)) as Answer;
    yield* call(strikeMade, kind, undertaking);
    return {isMade: true, answer};
  } catch (error) {
    const isRefused = !isInDoubt(toApiError(error));
    // Its last try may have begun only now.
    const lost = {...undertaking, askedAt: Date.now(), isAsking: false};
    // What was asked for twice may be refused because it was made the first time.
    const isMade = isRefused && !wasInDoubt ? false : yield* call(lookAFewTimes, kind, lost);
    if (isMade) {
      // If the app ends before its PIN was typed, its next start tells of it.
      yield* call(untilUnlocked);
      yield* call(strikeMade, kind, undertaking);
      return {isMade: true};
    }
    if (isRefused || isMade === false) {
      yield* call(strike, undertaking);
      throw error;
    }
    yield* call(tellUnclear, kind, lost);
    return {isMade: false};
  } finally {
    // Only a saga that was cancelled leaves it like this.
    if (yield* select(isUntouched, undertaking)) {
      yield* put(recordUndertaking({...undertaking, isAsking: false}));
    }
  }
}

/**
 * Whether the person may ask for something. If the same was asked for before and is in doubt, they
 * first hear what became of it. They may go on with it if the back end knows it again by its `id`.
 */
export function* mayBegin(kind: Kind, subject: string, id?: string): SagaGenerator<boolean> {
  const earlier = (yield* select(getUnderWay)).filter(
    undertaking => undertaking.kind === kind.name && undertaking.subject === subject,
  );
  for (const undertaking of earlier) {
    const isMade = yield* call(look, kind, undertaking);
    if (!(yield* select(isUntouched, undertaking))) {
      return false;
    }
    if (isMade === undefined && undertaking.id === id) {
      continue;
    }
    if (isMade === undefined) {
      yield* call(tellUnclear, kind, undertaking);
      return false;
    }
    if (isMade) {
      yield* call(tellMade, kind, undertaking);
      return false;
    }
    yield* call(strike, undertaking);
    showSuccessToast({
      title: translate('under_way_unmade'),
      text: describe(undertaking),
      leadsOn: true,
    });
  }
  return true;
}

/** Tells what became of all that is in doubt. */
function* settleDoubts(kind: Kind) {
  const doubts = (yield* select(getUnderWay)).filter(
    undertaking => undertaking.kind === kind.name && !undertaking.isAsking,
  );
  for (const undertaking of doubts) {
    // Before they type their PIN nobody hears anything, and what they do at their bank still counts.
    yield* call(untilUnlocked);
    const isMade = yield* call(look, kind, undertaking);
    if (!(yield* select(isUntouched, undertaking))) {
      continue;
    }
    if (isMade) {
      yield* call(tellMade, kind, undertaking);
    } else if (isMade === false) {
      yield* call(strike, undertaking);
      showAlert({
        title: translate('under_way_unmade'),
        message: `${describe(undertaking)}. ${translate('under_way_ask_again')}`,
      });
    } else if (!undertaking.isToldUnclear) {
      yield* call(tellUnclear, kind, undertaking);
    }
  }
}

/** Looks for what is in doubt as the app starts, and whenever the back end answers again. */
export function* followDoubts(kind: Kind) {
  yield* takeLeading([loadedUndertakings, gotBootstrapResponse], () =>
    duringSession(() => settleDoubts(kind)),
  );
}
