import type {SagaGenerator} from '#/core/effects';
import type {TranslationKey} from '#/localisation/i18n';
import type {FetchedStatus, PendingOperation, SendRequest} from './actions';

/** How to check, retry and describe one kind of operation, such as loans or orders. */
export interface OperationKind {
  name: string;
  /** Describes an operation whose own title was deleted at logout. */
  title: TranslationKey;
  /** True if the details of the operation's loan contain its title and amount. */
  isDescribedByLoan?: boolean;
  /** Fetches from the back end whether the operation succeeded. Throws if that can't be determined. */
  fetchStatus: (operation: PendingOperation) => SagaGenerator<FetchedStatus>;
  /** True if the back end treats `id` as an idempotency key, so that a retry can't create a duplicate. */
  isIdempotent?: boolean;
  /**
   * Returns a function that retries the request, even after a restart of the app. If the back end responds to
   * the retry with a 404, the operation has failed.
   */
  getRetry?: (operation: PendingOperation) => SendRequest | undefined;
  /**
   * True if the user may start a second operation while the first is unconfirmed. An alert warns them that
   * both may succeed.
   */
  allowsDuplicate?: boolean;
  /**
   * Explains to the user what to do while the outcome is unknown. The default text suggests waiting or
   * retrying.
   */
  unconfirmedText?: TranslationKey;
  /** Opens the result of a successful operation, or else the screen where the result will appear. */
  open: (operation: PendingOperation, hasSucceeded: boolean) => void;
  /** The label of the button that calls `open`. */
  openText: TranslationKey;
  /** Returns the label that replaces `openText` if the operation has succeeded. */
  getSucceededText?: (operation: PendingOperation) => TranslationKey;
  /** Explains to the user what to do after a failure. The default text suggests trying again. */
  failedText?: TranslationKey;
  /**
   * Runs once after a success, for example to report it to analytics. `response` is undefined if the response
   * was lost.
   */
  onSuccess?: (operation: PendingOperation, response?: object) => Generator;
}

/** The kinds for which `watchUnconfirmed` runs, by their names. */
export const watchedKinds = new Map<string, OperationKind>();
