import {type TranslationKey, translate} from '#/localisation/i18n';
import type {CardPaymentError} from '#/platform/cardPayments';

const MESSAGES: Record<string, TranslationKey> = {
  incorrect_number: 'stripe_error_invalid_number',
  invalid_number: 'stripe_error_invalid_number',
  expired_card: 'card_expiry_wrong',
  invalid_expiry_month: 'card_expiry_wrong',
  invalid_expiry_year: 'card_expiry_wrong',
  incorrect_cvc: 'card_code_wrong',
  invalid_cvc: 'card_code_wrong',
};

/** What the person can do about a card that the payment service didn't take. */
export function explainRefusedCard({stripeErrorCode, type}: CardPaymentError): string {
  const isAnswered = Boolean(type);
  return translate(
    isAnswered ? (MESSAGES[stripeErrorCode ?? ''] ?? 'card_refused') : 'ui_network_error',
  );
}
