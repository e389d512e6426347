import {randomUUID} from 'node:crypto';
import {uuidOf} from '../home/uuidOf';
import {Refusal} from '../operation';

/**
 * How the bank responds to a payment with each test card. With all other cards, the payment succeeds at once.
 */
const bankResponses = new Map([
  ['4000002500003155', 'ask the user'],
  ['4000000000000119', 'drop the response'],
  ['4000000000000077', 'book late'],
  ['4000000000000002', 'do_not_honor'],
  ['4000000000009995', 'insufficient_funds'],
  ['4000000000000069', 'expired_card'],
]);

export interface PaymentMethod {
  /** Identifies the card: the same card always gets the same id. */
  id: string;
  brand: 'Visa' | 'MasterCard';
  lastFourDigits: string;
}

export interface PaymentIntent {
  clientSecret: string;
  cents: number;
  /** When the payment was created, in milliseconds since 1970. */
  madeAt: number;
  status: 'requires_action' | 'requires_payment_method' | 'succeeded';
  /** `declineCode` is the reason given by the card's bank. */
  lastPaymentError?: {message: string; declineCode?: string};
  /** Whether to drop the next response about this payment. */
  isConnectionBad: boolean;
  /** Whether the payment is still needed. If not, the bank can't approve it any more. */
  isNeeded: () => boolean;
  /** Called when the payment succeeds, even if the user has closed the app. */
  onSucceeded: () => void;
}

const methods = new Map<string, PaymentMethod & {number: string}>();
const intents = new Map<string, PaymentIntent>();

export function saveCard(number: string): PaymentMethod {
  const brand = /^4\d{15}$/.test(number) ? 'Visa' : 'MasterCard';
  if (!/^[245]\d{15}$/.test(number)) {
    throw new Refusal(402, {
      code: 'Failed',
      message: 'Your card is not supported.',
      stripeErrorCode: 'card_not_supported',
      type: 'card_error',
    });
  }
  const method = {id: `pm_${uuidOf(number)}`, brand, lastFourDigits: number.slice(-4)} as const;
  methods.set(method.id, {...method, number});
  return method;
}

export const findPaymentMethod = (id: string): PaymentMethod | undefined => methods.get(id);

export const findPaymentIntent = (clientSecret: string): PaymentIntent | undefined =>
  intents.get(clientSecret);

const LATE_BOOKING_MS = 3 * 60_000;

function succeed(intent: PaymentIntent, bookingDelayMs?: number) {
  intent.status = 'succeeded';
  if (bookingDelayMs) {
    setTimeout(intent.onSucceeded, bookingDelayMs).unref();
  } else {
    intent.onSucceeded();
  }
}

function fail(intent: PaymentIntent, message: string, declineCode?: string) {
  intent.status = 'requires_payment_method';
  intent.lastPaymentError = {message, declineCode};
}

/** Charges a card. Its bank may decline the payment or require the user's confirmation first. */
export function charge(
  id: string,
  cents: number,
  onSucceeded: () => void,
  isNeeded = () => true,
): PaymentIntent {
  const bank = bankResponses.get(methods.get(id)?.number ?? '');
  const intent: PaymentIntent = {
    clientSecret: `pi_${randomUUID()}`,
    cents,
    madeAt: Date.now(),
    status: 'requires_action',
    isConnectionBad: bank === 'drop the response',
    isNeeded,
    onSucceeded,
  };
  intents.set(intent.clientSecret, intent);
  if (!bank || intent.isConnectionBad) {
    succeed(intent);
  } else if (bank === 'book late') {
    succeed(intent, LATE_BOOKING_MS);
  } else if (bank !== 'ask the user') {
    fail(intent, 'Your card was declined.', bank);
  }
  return intent;
}

/** Handles the user's decision on the bank's page. Only the first decision counts. */
export function confirmAtBank(intent: PaymentIntent, isApproved: boolean) {
  if (intent.status !== 'requires_action') {
    return;
  }
  if (isApproved && intent.isNeeded()) {
    succeed(intent);
  } else {
    fail(intent, 'We are unable to authenticate your payment method.');
  }
}
