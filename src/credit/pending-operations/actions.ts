import {createAction} from '@reduxjs/toolkit';
import type {SagaGenerator} from '#/core/effects';
import type {AttributionEvent} from '#/platform/attribution';

/**
 * An operation that can't be undone, such as signing a loan, until its outcome is known. It is stored on the
 * phone under these member names, so don't rename them. At logout, its texts and amounts are deleted: see
 * `pendingAfterLogout.ts`.
 */
export interface PendingOperation {
  /** The `name` of the operation's `OperationKind`. */
  kind: string;
  /** Identifies the operation in the back end, for example by the id of the loan or the cart. */
  id: string;
  /**
   * Identifies the purpose, such as a merchant. While the outcome is unknown, the user can't simply start
   * another operation for the same subject.
   */
  subject: string;
  title: string;
  amount?: string;
  /** Other private data, such as the date on the receipt. Deleted at logout. */
  words?: Record<string, string>;
  /** When the latest request was sent, by the back end's clock (see `getTime`). */
  askedAt: number;
  /** When the first attempt was sent. A retry keeps this value. */
  firstAskedAt?: number;
  /** Sent to the attribution service after the operation has succeeded. */
  purchase?: AttributionEvent;
  /** Values that the kind needs to check or continue the operation. They are kept after a logout. */
  facts?: Record<string, string>;
  /** Whether the request is in flight. */
  isAsking?: boolean;
  /** Whether the user has been told that the outcome is unknown. */
  isToldUnclear?: boolean;
  /** Sends the request again, if that is safe. Lost on a restart: then only `OperationKind.getRetry` can. */
  ask?: SendRequest;
  /** Closes the form that started the operation, so that it can't be submitted again after a success. */
  closeForm?: () => void;
}

/** Adds values to the operation's `facts` while its request is in flight. */
export type SaveFacts = (facts: Record<string, string>) => SagaGenerator<void>;

export type SendRequest<Result = unknown> = (
  saveFacts: SaveFacts,
  firstAskedAt: number,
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
/** The operations that were pending when the app was closed, or when this user last logged out. */
export const loadedPendingOperations = createAction<PendingOperation[]>('pendingOperations/LOADED');
/** The user wants to continue an unconfirmed operation: with their bank's confirmation, or with a retry. */
export const resumeOperation = createAction<PendingOperation>('pendingOperations/RESUME');
