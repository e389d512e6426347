import {createAction} from '@reduxjs/toolkit';
import type {SagaGenerator} from '#/core/effects';
import type {AttributionEvent} from '#/platform/attribution';
import type {StoredOperations} from './storedOperations';

/**
 * An operation that can't be undone, such as signing a loan, and whose outcome isn't known yet. It is stored
 * on the phone with these property names, so don't rename them. Its texts and amounts are deleted at logout
 * (see `pendingAfterLogout.ts`).
 */
export interface PendingOperation {
  /** The `name` of the operation's `OperationKind`. */
  kind: string;
  /** Identifies the operation in the back end, for example by the id of the loan or the cart. */
  id: string;
  /**
   * The target of the operation, such as a merchant. While the operation is unconfirmed, the user can't start
   * another one with the same subject, or is warned first.
   */
  subject: string;
  title: string;
  amount?: string;
  /** Private data besides the title and the amount, such as the date on the receipt. Deleted at logout. */
  privateData?: Record<string, string>;
  /** When the latest request was sent, by the back end's clock (see `getTime`). */
  sentAt: number;
  /** When the first attempt was sent. A retry keeps this value. */
  firstSentAt: number;
  /** The event that the attribution service receives if the operation succeeds. */
  purchaseEvent?: AttributionEvent;
  /**
   * Values for checking or continuing the operation, such as the card's uuid. They are kept after a logout.
   */
  data?: Record<string, string>;
  /** Whether the request is in flight. */
  isInFlight?: boolean;
  /** Whether the user has seen an alert that the outcome is unknown. */
  isUserInformed?: boolean;
  /**
   * Sends the request again. Missing if that isn't safe. Also missing after a restart, when
   * `OperationKind.getRetry` is used instead.
   */
  retry?: SendRequest;
  /** Closes the form that started the operation, so that it can't be submitted again after a success. */
  closeForm?: () => void;
}

/** An operation before its first request is sent. */
export type NewOperation = Omit<PendingOperation, 'kind' | 'sentAt' | 'firstSentAt'>;

/** Adds values to the operation's `data` while its request is in flight. */
export type SaveData = (data: Record<string, string>) => SagaGenerator<void>;

export type SendRequest<Result = unknown> = (
  saveData: SaveData,
  firstSentAt: number,
) => SagaGenerator<Result>;

/**
 * Whether an operation has succeeded. `awaitingBank`: the card's bank may still approve the payment.
 * `undefined`: the back end doesn't know the operation, but its request may still arrive.
 */
export type FetchedStatus = boolean | 'awaitingBank' | undefined;

/** Adds or replaces an operation in the store. `saveOperation` also writes it to the phone's storage. */
export const setPendingOperation = createAction<PendingOperation>('pendingOperations/SET');
/** Removes an operation from the store. `deleteOperation` also removes it from the phone's storage. */
export const removePendingOperation = createAction<{kind: string; id: string}>(
  'pendingOperations/REMOVE',
);
/** Adds the operations that were stored when the app was closed, or when this user last logged out. */
export const loadedPendingOperations = createAction<StoredOperations>('pendingOperations/LOADED');
/**
 * Continues an unconfirmed operation when the user presses the button in its alert. Opens the bank's
 * confirmation again, or retries the request.
 */
export const resumeOperation = createAction<PendingOperation>('pendingOperations/RESUME');
