import * as api from '#/api/loans';
import {reportUnlessApiError, requireResponse} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import type {SagaGenerator} from '#/core/effects';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {secureStorage} from '#/platform/secureStorage';
import {LEFT_BEHIND_KEY} from '#/session/auth/storageKeys';
import type {PendingOperation} from './actions';

/*
 * What is in doubt when somebody signs out, and is taken up when they are back on this phone. Until
 * then the phone keeps ids and times alone: nobody else can tell what it was, or see it in the app.
 */

/** What each kind is called when the person is back. */
const TITLES: Partial<Record<string, TranslationKey>> = {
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

/** The loan itself tells what these are for. That of a made card is asked when the card is. */
const WITH_LOAN = ['loan', 'purchase', 'card', 'order'];

const LONGEST_NAMING_MS = 3000;

type LeftBehind = Pick<
  PendingOperation,
  'kind' | 'id' | 'subject' | 'askedAt' | 'firstAskedAt' | 'facts'
>;

const withoutWords = ({
  kind,
  id,
  subject,
  askedAt,
  firstAskedAt,
  facts,
}: PendingOperation): LeftBehind => ({kind, id, subject, askedAt, firstAskedAt, facts});

async function readAll(): Promise<Record<string, LeftBehind[]>> {
  try {
    return JSON.parse((await secureStorage.getItem(LEFT_BEHIND_KEY)) ?? '{}') ?? {};
  } catch {
    return {};
  }
}

/** Keeps what has to outlive the person's session. Fails if the storage doesn't take it. */
export async function saveForNextLogin(
  person: string,
  pendingOperations: PendingOperation[],
): Promise<void> {
  const {[person]: earlier, ...others} = await readAll();
  const left = pendingOperations.map(withoutWords);
  if (earlier || left.length > 0) {
    const all = left.length > 0 ? {...others, [person]: left} : others;
    await secureStorage.setItem(LEFT_BEHIND_KEY, JSON.stringify(all));
  }
}

/** Whether anybody has left something behind on this phone. */
export const hasSavedOperations = async (): Promise<boolean> =>
  Object.keys(await readAll()).length > 0;

export const findSavedOperations = async (person: string): Promise<LeftBehind[]> =>
  (await readAll())[person] ?? [];

/** Finds the words again that are missing: those of its loan, or else what such a thing is called. */
export function* withWords(
  operation: LeftBehind & Partial<PendingOperation>,
): SagaGenerator<PendingOperation> {
  const {amount, facts, id, kind} = operation;
  const named = {title: translate(TITLES[kind] ?? 'left_loan'), ...operation};
  if (!amount && WITH_LOAN.includes(kind)) {
    try {
      const {overview} = yield* withTimeout(LONGEST_NAMING_MS, () =>
        requireResponse(api.getLoanDetails, facts?.loanUuid ?? id),
      );
      if (overview) {
        const {amount, title} = overview;
        return {...named, title: title || named.title, amount: amount?.value.displayValue};
      }
    } catch (error) {
      reportUnlessApiError(error);
    }
  }
  return named;
}
