import type {SagaGenerator} from '#/core/effects';
import type {TranslationKey} from '#/localisation/i18n';
import type {AttributionEvent} from '#/platform/attribution';

/** Values for checking or continuing an operation. */
interface OperationData {
  /** The loan of an order, a refund or card purchases. */
  loanUuid?: string;
  /** The order that a one-time card pays. */
  orderUuid?: string;
  isInStore?: boolean;
  /** The total of all withdrawals, before this one. */
  previousTotal?: string;
}

/** An operation that can't be undone, such as signing a loan. */
export interface NewOperation {
  /**
   * Identifies the operation in the back end, for example by the id of the loan or the cart. Confirming a form
   * again sends the same id.
   */
  id: string;
  /**
   * The target of the operation, such as a merchant. While the operation is unconfirmed, the user can't start
   * another one with the same subject, or is warned first.
   */
  subject: string;
  title: string;
  amount?: string;
  /** The payment method on the receipt. */
  method?: string;
  /** The event that the attribution service receives if the operation succeeds. */
  purchaseEvent?: AttributionEvent;
  data?: OperationData;
  /** The debit card that this attempt charges. */
  cardUuid?: string;
  /** Closes the form that started the operation, so that it can't be submitted again after a success. */
  closeForm?: () => void;
}

/** A card payment that is part of an attempt. The card's bank may have to approve it. */
export interface CardPayment {
  /** Identifies the payment at the card-payment service. */
  clientSecret?: string;
  /**
   * Whether the payment was unpaid when the user confirmed the operation. If so, it counts as made by this
   * operation, however old it is.
   */
  wasUnpaid?: boolean;
}

/** One confirmation of an operation by the user. */
export interface OperationAttempt extends CardPayment {
  /** When the latest request was sent, by the back end's clock (see `getTime`). */
  sentAt: number;
  /** The debit card that pays the debt, or instalments of the loan. */
  cardUuid?: string;
}

/**
 * An operation whose outcome isn't known yet, or not yet to the user. It is stored on the phone with these
 * property names, so don't rename them.
 */
export interface PendingOperation extends Omit<NewOperation, 'cardUuid'> {
  /** The `name` of the operation's `OperationKind`. */
  kind: string;
  /**
   * The attempts that may have succeeded, in order. If the user confirms the same form again, or pays with
   * another card, this adds an attempt: the operation has succeeded if one of them has, and has failed if all of
   * them have.
   */
  attempts: OperationAttempt[];
  /** When the user confirmed the operation for the first time. */
  startedAt: number;
  /** Whether the request is in flight. */
  isInFlight?: boolean;
  /** Whether the user knows that the outcome is unknown. */
  isUserInformed?: boolean;
  /** When the app has found out that the operation has succeeded. It is kept until the user knows that. */
  succeededAt?: number;
  /** Whether the user has confirmed the same form again, before the outcome was known. */
  isRepeated?: boolean;
}

/** Adds the card payment to the attempt whose request is in flight. */
export type SavePayment = (payment: CardPayment) => SagaGenerator<void>;

export type SendRequest<Result = unknown> = (savePayment: SavePayment) => SagaGenerator<Result>;

/**
 * `notFound`: the back end doesn't confirm the operation, but its request may still arrive.
 * `unclear`: the back end's response will never say whether the operation has succeeded.
 * `awaitingBank`: the card's bank may still approve the payment.
 */
export type FetchedStatus = 'succeeded' | 'failed' | 'notFound' | 'unclear' | 'awaitingBank';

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
