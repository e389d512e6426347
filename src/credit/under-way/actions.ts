import {createAction} from '@reduxjs/toolkit';

/** Something that can't be taken back, as the person saw it when they confirmed it. */
export interface Undertaking {
  /** The name of its `Kind`. */
  kind: string;
  /** By which the back end knows it: the loan, the cart, and so on. */
  id: string;
  /** What it is for. While it is in doubt, the same isn't asked for again. */
  subject: string;
  title: string;
  amount?: string;
  /** In milliseconds, like `Date.now()`. */
  askedAt: number;
  /** What its kind needs to find it or to go on with it. */
  facts?: Record<string, string>;
  /** A saga is waiting for its answer right now. */
  isAsking?: boolean;
  /** The person has heard that nobody can tell yet. */
  isToldUnclear?: boolean;
}

/** Puts it into the record, or takes the place of what stands there of it. */
export const recordUndertaking = createAction<Undertaking>('underWay/RECORD');
/** There is a clear answer. */
export const strikeUndertaking = createAction<{kind: string; id: string}>('underWay/STRIKE');
/** What was under way when the app ended. */
export const loadedUndertakings = createAction<Undertaking[]>('underWay/LOADED');
