import {type TranslationKey, translate} from '#/localisation/i18n';

const DECLINE_MESSAGES: Record<string, TranslationKey> = {
  insufficient_funds: 'stripe_error_insufficient_funds',
  incorrect_number: 'stripe_error_invalid_number',
  invalid_number: 'stripe_error_invalid_number',
};

const DECLINED_BY_BANK = [
  'do_not_honor',
  'transaction_not_allowed',
  'incorrect_cvc',
  'invalid_cvc',
  'expired_card',
  'call_issuer',
  'invalid_expiry_month',
  'invalid_expiry_year',
  'incorrect_zip',
];

/** Returns a text that explains why the bank has declined a card. */
export function handleStripeError(declineCode?: string): string {
  const key = DECLINED_BY_BANK.includes(declineCode ?? '')
    ? 'stripe_error_bank_declined'
    : DECLINE_MESSAGES[declineCode ?? ''];
  return translate(key ?? 'stripe_error_generic_error');
}
