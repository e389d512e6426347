import * as api from '#/api/loans';
import {reportUnlessApiError, requireResponse} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import type {SagaGenerator} from '#/core/effects';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {secureStorage} from '#/platform/secureStorage';
import {PENDING_AFTER_LOGOUT_KEY} from '#/session/auth/storageKeys';
import type {PendingOperation} from './actions';

/*
 * Operations that are pending at logout are checked again when the same user logs in on this phone. Their
 * texts and amounts are not stored, so that other users of the phone can't see them.
 */

/** The generic titles of operations whose original title was deleted at logout. */
const GENERIC_TITLES: Partial<Record<string, TranslationKey>> = {
  loan: 'left_loan',
  purchase: 'left_purchase',
  card: 'left_purchase',
  madeCard: 'left_purchase',
  order: 'left_order',
  repayment: 'left_payment',
  purchaseLoan: 'use_everywhere_plan_selection_header',
  withdrawal: 'cash_rewards_screen.header',
  ownCard: 'left_card',
  cancellation: 'left_cancellation',
  refund: 'left_refund',
};

/**
 * The kinds whose title and amount are read from the loan's details. `madeCard` isn't included, because its
 * title and amount are loaded together with the card.
 */
const KINDS_WITH_LOAN = ['loan', 'purchase', 'card', 'order'];

const LOAN_TIMEOUT_MS = 3000;

type SavedOperation = Pick<
  PendingOperation,
  'kind' | 'id' | 'subject' | 'askedAt' | 'firstAskedAt' | 'facts'
>;

const removePrivateData = ({
  kind,
  id,
  subject,
  askedAt,
  firstAskedAt,
  facts,
}: PendingOperation): SavedOperation => ({kind, id, subject, askedAt, firstAskedAt, facts});

async function readSavedOperations(): Promise<Record<string, SavedOperation[]>> {
  try {
    return JSON.parse((await secureStorage.getItem(PENDING_AFTER_LOGOUT_KEY)) ?? '{}') ?? {};
  } catch {
    return {};
  }
}

/** Stores a user's pending operations for their next session. Throws if the storage is full. */
export async function saveForNextLogin(
  userUuid: string,
  pendingOperations: PendingOperation[],
): Promise<void> {
  const {[userUuid]: earlier, ...otherUsers} = await readSavedOperations();
  const saved = pendingOperations.map(removePrivateData);
  if (earlier || saved.length > 0) {
    const all = saved.length > 0 ? {...otherUsers, [userUuid]: saved} : otherUsers;
    await secureStorage.setItem(PENDING_AFTER_LOGOUT_KEY, JSON.stringify(all));
  }
}

/** Whether this phone has saved operations of any user. */
export const hasSavedOperations = async (): Promise<boolean> =>
  Object.keys(await readSavedOperations()).length > 0;

export const findSavedOperations = async (userUuid: string): Promise<SavedOperation[]> =>
  (await readSavedOperations())[userUuid] ?? [];

/**
 * Restores the title and amount that were deleted at logout, from the loan's details. If that isn't possible,
 * the title is generic.
 */
export function* restoreDescription(
  operation: SavedOperation & Partial<PendingOperation>,
): SagaGenerator<PendingOperation> {
  const {amount, facts, id, kind} = operation;
  const described = {title: translate(GENERIC_TITLES[kind] ?? 'left_loan'), ...operation};
  if (!amount && KINDS_WITH_LOAN.includes(kind)) {
    try {
      const {overview} = yield* withTimeout(LOAN_TIMEOUT_MS, () =>
        requireResponse(api.getLoanDetails, facts?.loanUuid ?? id),
      );
      if (overview) {
        const {amount, title} = overview;
        return {...described, title: title || described.title, amount: amount?.value.displayValue};
      }
    } catch (error) {
      reportUnlessApiError(error);
    }
  }
  return described;
}
