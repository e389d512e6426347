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

/** Returns the error message for a card that the payment service has rejected. */
export function getCardErrorMessage({stripeErrorCode, type}: CardPaymentError): string {
  const hasResponse = Boolean(type);
  return translate(
    hasResponse ? (MESSAGES[stripeErrorCode ?? ''] ?? 'card_refused') : 'ui_network_error',
  );
}
