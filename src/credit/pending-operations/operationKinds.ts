import type {SagaGenerator} from '#/core/effects';
import type {TranslationKey} from '#/localisation/i18n';
import type {FetchedStatus, PendingOperation} from './actions';

/** How to check and describe one kind of operation, such as loans or orders. */
export interface OperationKind {
  name: string;
  /** Fetches the operation's status from the back end. Throws if that fails. */
  fetchStatus: (operation: PendingOperation) => SagaGenerator<FetchedStatus>;
  /**
   * True if the user can safely confirm the same form again, because the back end treats `id` as an idempotency
   * key.
   */
  isIdempotent?: boolean;
  /**
   * True if the user may start a second operation while the first is unconfirmed. An alert warns them that
   * both may succeed.
   */
  allowsDuplicate?: boolean;
  /**
   * Explains to the user what to do while the outcome is unknown. The default text suggests waiting, or
   * confirming the form again if that is possible.
   */
  unconfirmedText?: TranslationKey;
  /**
   * Explains that an operation had already succeeded when the user confirmed it again. Only needed if the user
   * may have wanted a second one.
   */
  repeatedText?: TranslationKey;
  /** Opens the result of a successful operation, or else the screen where the result will appear. */
  open: (operation: PendingOperation, hasSucceeded: boolean) => void;
  /** The label of the button that calls `open`. */
  openText: TranslationKey;
  /** The label that replaces `openText` if the operation has succeeded. */
  succeededText?: TranslationKey;
  /** Explains to the user what to do after a failure. The default text suggests trying again. */
  failedText?: TranslationKey;
  /**
   * Runs once after a success, for example to report it to analytics. `response` is undefined if the response
   * was lost.
   */
  onSuccess?: (operation: PendingOperation, response?: object) => unknown;
}
