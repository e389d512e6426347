import * as api from '#/api/loans';
import {reportUnlessApiError, requireResponse} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import {call, type SagaGenerator, select} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {secureStorage} from '#/platform/secureStorage';
import {PENDING_AFTER_LOGOUT_KEY} from '#/session/auth/storageKeys';
import type {PendingOperation} from './actions';
import {watchedKinds} from './operationKinds';
import type {SignedPurchase} from './signedPurchases';
import {requireKnownFormat, type StoredOperations, toStored} from './storedOperations';

/*
 * Operations that are pending at logout are checked again when the same user logs in on this phone. Their
 * texts and amounts are not stored, so that other users of the phone can't see them.
 */

const LOAN_TIMEOUT_MS = 3000;

/**
 * Removes all properties but those that contain no private data. Only payments of the debt keep their amounts, because
 * the app reminds the user of them for a day.
 */
const removePrivateData = ({operations, purchases}: StoredOperations): StoredOperations =>
  toStored(
    operations.map(operation => {
      const {kind, id, subject, amount, debtE5, attempts, startedAt, data} = operation;
      const {isRepeated, isUserInformed, succeededAt} = operation;
      return {
        kind,
        id,
        subject,
        title: '',
        amount: watchedKinds.get(kind)?.isKeptForADay ? amount : undefined,
        debtE5,
        attempts,
        startedAt,
        isRepeated,
        succeededAt,
        // An alert about an unconfirmed operation appears again.
        isUserInformed: succeededAt !== undefined && isUserInformed,
        data,
      };
    }),
    purchases.map(purchase => {
      const {loanUuid, merchantUuid, orderUuid, signedAt, isInStore, hasCard} = purchase;
      return {
        loanUuid,
        merchantUuid,
        orderUuid,
        title: '',
        signedAt,
        isInStore,
        hasCard,
      };
    }),
  );

/** Replaces operations that can't be read. `reportUnknown` tells the user to check what was done. */
export const UNREADABLE: PendingOperation = {
  kind: 'unreadable',
  id: 'unreadable',
  subject: '',
  title: '',
  attempts: [],
  startedAt: 0,
};

export const isUnreadable = ({kind}: PendingOperation): boolean => kind === UNREADABLE.kind;

type SavedByUser = Record<string, StoredOperations>;

const parseSavedOperations = (text: string | null): SavedByUser => JSON.parse(text || '{}');

const readSavedOperations = async (): Promise<SavedByUser> =>
  parseSavedOperations(await secureStorage.getItem(PENDING_AFTER_LOGOUT_KEY));

/** Allows damaged data to be overwritten, but not data that the phone has only failed to read. */
function ignoreDamage(error: unknown): SavedByUser {
  if (error instanceof SyntaxError) {
    return {};
  }
  throw error;
}

/** Stores a user's operations for their next session. Throws if the storage is full. */
export function* saveForNextLogin(
  userUuid: string,
  getOperations: (state: RootState) => StoredOperations,
): SagaGenerator<void> {
  const saved = yield* call(() => readSavedOperations().catch(ignoreDamage));
  // Get the operations after the read, because it can take seconds, and another operation may have started.
  const own = removePrivateData(yield* select(getOperations));
  const isEmpty = own.operations.length + own.purchases.length === 0;
  yield* call(
    secureStorage.setItem,
    PENDING_AFTER_LOGOUT_KEY,
    // `JSON.stringify` leaves out undefined properties.
    JSON.stringify({...saved, [userUuid]: isEmpty ? undefined : own}),
  );
}

/** Whether this phone has saved operations of any user. */
export const hasSavedOperations = (): Promise<boolean> =>
  readSavedOperations().then(
    saved => Object.keys(saved).length > 0,
    () => true,
  );

/**
 * Returns the operations that were saved for a user, or `UNREADABLE` if they are damaged or have an unknown
 * format. Throws if the phone fails to read its storage.
 */
export async function findSavedOperations(userUuid: string): Promise<StoredOperations> {
  const text = await secureStorage.getItem(PENDING_AFTER_LOGOUT_KEY);
  try {
    const {[userUuid]: stored} = parseSavedOperations(text);
    return stored ? requireKnownFormat(stored) : toStored([], []);
  } catch (error) {
    reportError(error);
    return toStored([UNREADABLE], []);
  }
}

/** Reads a title and an amount from the loan's details. Returns undefined if that isn't possible. */
function* fetchDescription(loanUuid: string): SagaGenerator<{title?: string; amount?: string}> {
  try {
    const {overview} = yield* withTimeout(LOAN_TIMEOUT_MS, () =>
      requireResponse(api.getLoanDetails, loanUuid),
    );
    return {title: overview?.title, amount: overview?.amount?.value.displayValue};
  } catch (error) {
    reportUnlessApiError(error);
    return {};
  }
}

/**
 * Restores the title and amount that were deleted at logout, from the loan's details. If that isn't possible,
 * the title is generic.
 */
export function* restoreDescription(operation: PendingOperation): SagaGenerator<PendingOperation> {
  const {data, id} = operation;
  const kind = watchedKinds.get(operation.kind);
  const {title, amount} =
    !operation.amount && kind?.isDescribedByLoan
      ? yield* call(fetchDescription, data?.loanUuid ?? id)
      : operation;
  const genericTitle = translate(kind?.title ?? 'operation_title_unknown');
  return {...operation, title: title || operation.title || genericTitle, amount};
}

/** Restores the title and amount of a purchase without a card. Otherwise, they are loaded with the card. */
export function* restorePurchase(purchase: SignedPurchase): SagaGenerator<SignedPurchase> {
  const {title, amount} = purchase.hasCard
    ? purchase
    : yield* call(fetchDescription, purchase.loanUuid);
  return {...purchase, title: title || translate('operation_title_purchase'), amount};
}
