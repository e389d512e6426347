import {createAction} from '@reduxjs/toolkit';
import type {SagaGenerator} from '#/core/effects';
import type {AttributionEvent} from '#/platform/attribution';

/**
 * Something that can't be taken back, as the person saw it when they confirmed it. After a logout only
 * ids are left of it: see `pendingAfterLogout.ts`.
 */
export interface PendingOperation {
  /** The name of its `OperationKind`. */
  kind: string;
  /** By which the back end knows it: the loan, the cart, and so on. */
  id: string;
  /** What it is for. While it is in doubt, the same isn't asked for again. */
  subject: string;
  title: string;
  amount?: string;
  /** What else nobody may read after a logout, such as that of its receipt. */
  words?: Record<string, string>;
  /** By the back end's clock, in milliseconds: see `getTime`. */
  askedAt: number;
  /** The same for the first time that it was asked for, if it was asked for again. */
  firstAskedAt?: number;
  /** What analytics hears of it once it was made. */
  purchase?: AttributionEvent;
  /** What its kind needs to find it or to go on with it. */
  facts?: Record<string, string>;
  /** A saga is waiting for its answer right now. */
  isAsking?: boolean;
  /** The person has heard that nobody can tell yet. */
  isToldUnclear?: boolean;
  /** Asks for the very same again, where that does no harm. After a restart, only its kind can. */
  ask?: SendRequest;
  /** Closes the form in which it was confirmed, so that nobody confirms it there once it was made. */
  closeForm?: () => void;
}

/** Writes down what its kind needs to find it, as soon as that is known. */
export type SaveFacts = (facts: Record<string, string>) => SagaGenerator<void>;

export type SendRequest<Answer = unknown> = (
  keepFacts: SaveFacts,
  firstAskedAt: number,
) => SagaGenerator<Answer>;

/**
 * Whether something was made: 'waiting' while the bank of a card may still let it through, and
 * `undefined` when it isn't there, but may still come.
 */
export type FetchedStatus = boolean | 'waiting' | undefined;

/** Puts it into the record, or takes the place of what stands there of it. */
export const setPendingOperation = createAction<PendingOperation>('pendingOperations/RECORD');
/** There is a clear answer. */
export const removePendingOperation = createAction<{kind: string; id: string}>(
  'pendingOperations/STRIKE',
);
/** What was under way when the app ended, or when the person signed out. */
export const loadedPendingOperations = createAction<PendingOperation[]>('pendingOperations/LOADED');
/** The person goes on with what is in doubt: at their bank, or by asking for the same again. */
export const resumeOperation = createAction<PendingOperation>('pendingOperations/GO_ON');
