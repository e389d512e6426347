import {InternalServerError, isOutcomeUnknown} from '#/api/errors';
import {reportUnlessApiError, toApiError} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import {type CachedRecord, invalidateAfter, recordsChanged} from '#/core/cachedRecords';
import {call, put, type SagaGenerator, select} from '#/core/effects';
import {getAccessToken} from '#/session/auth/selectors';
import {explainUnconfirmedChange} from './explainUnconfirmedChange';

type Check = () => SagaGenerator<boolean>;

interface Change<Result> {
  /** Identifies what the change is about, such as the card that pays a loan. */
  subject: string;
  /** Identifies the new value, such as the card's id. */
  value: string;
  send: () => SagaGenerator<Result>;
  /** Fetches whether the back end has the new value. Must return false for the state before the change. */
  isSaved: Check;
  /** The cached records that have to be refetched afterwards. */
  invalidates?: CachedRecord[];
}

interface Saved {
  value: string;
  response: unknown;
}

const SEND_TIMEOUT_MS = 15_000;
const CHECK_TIMEOUT_MS = 3000;

/** For each subject with a change in flight, the latest change. Resolves with undefined if that fails. */
const latestChanges = new Map<string, Promise<Saved | undefined>>();
/** The `isSaved` function of each unconfirmed change. */
const unconfirmedChanges = new Map<string, Check>();
let session: string | null = null;

/** Returns the unconfirmed changes of the current session. */
function* getUnconfirmed() {
  const current = yield* select(getAccessToken);
  if (current !== session) {
    session = current;
    unconfirmedChanges.clear();
  }
  return unconfirmedChanges;
}

function* runCheck(isSaved: Check): SagaGenerator<boolean> {
  try {
    return yield* withTimeout(CHECK_TIMEOUT_MS, isSaved);
  } catch (error) {
    reportUnlessApiError(error);
    return false;
  }
}

/**
 * Sends a change. If the response is lost, checks whether the change was saved. After that, even a rejected
 * retry is checked, because the first attempt may have succeeded.
 */
function* sendAndVerify<Result>({
  subject,
  value,
  send,
  isSaved,
  invalidates = [],
}: Change<Result>): SagaGenerator<Result | undefined> {
  const key = `${subject}: ${value}`;
  const unconfirmed = yield* getUnconfirmed();
  const earlierCheck = unconfirmed.get(key);
  // The earlier attempt may have succeeded in the meantime. Repeating it could add a duplicate.
  if (earlierCheck && (yield* runCheck(earlierCheck))) {
    unconfirmed.delete(key);
    return undefined;
  }
  let response: Result | undefined;
  try {
    response = yield* withTimeout(SEND_TIMEOUT_MS, send);
  } catch (error) {
    const failure = toApiError(error);
    // After a retry, keep the `isSaved` function of the first attempt, because only that one knows the state
    // before the change.
    const check = earlierCheck ?? (isOutcomeUnknown(failure) && isSaved);
    if (!check) {
      throw failure;
    }
    unconfirmed.set(key, check);
    // Otherwise, the check could join a fetch that started before the change.
    yield* put(recordsChanged(invalidates));
    if (!(yield* runCheck(check))) {
      // The status 500 comes from the back end itself, so it isn't a missing response.
      throw failure instanceof InternalServerError
        ? failure
        : explainUnconfirmedChange(failure, 'change_unclear');
    }
  }
  unconfirmed.delete(key);
  return response;
}

/**
 * Saves a change in the back end, such as another PIN, a new address or the removal of a card. Returns the
 * response, or undefined if only `isSaved` has confirmed the change.
 *
 * The user can leave a slow form and submit it again. So a change waits until the previous one of the same
 * subject has ended, because the back end could process them in the wrong order. If that one has saved the same
 * value, this one isn't sent.
 */
export function* saveChange<Result>(change: Change<Result>): SagaGenerator<Result | undefined> {
  const {subject, value, invalidates = []} = change;
  const previous = latestChanges.get(subject);
  let saved: Saved | undefined;
  let finish = () => {};
  const end = new Promise<Saved | undefined>(resolve => {
    finish = () => resolve(saved);
  });
  latestChanges.set(subject, end);
  try {
    const earlier = previous && (yield* call(() => previous));
    if (earlier?.value === value) {
      saved = earlier;
    } else {
      const response = yield* invalidateAfter(invalidates, () => sendAndVerify(change));
      saved = {value, response};
    }
    return saved.response as Result | undefined;
  } finally {
    if (latestChanges.get(subject) === end) {
      latestChanges.delete(subject);
    }
    finish();
  }
}
