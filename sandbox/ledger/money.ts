import type {DisplayableAmount, DisplayValue, Money, ShownAmount} from '../../src/api/types/money';
import {Refusal} from '../operation';

// All amounts are in cents, unless a name says otherwise.

/** Formats an amount in cents, such as "$1,249.00" for 124900. */
export const formatMoney = (cents: number): string =>
  `$${(cents / 100).toLocaleString('en', {minimumFractionDigits: 2})}`;

export const toMoney = (cents: number): Money => ({amountE5: cents * 1000, currencyCode: 'MXN'});

export const toDisplayValue = (cents: number): DisplayValue => ({displayValue: formatMoney(cents)});

export const toLabelValuePair = (label: string, cents: number) => ({
  label,
  value: toDisplayValue(cents),
});

export const toShownAmount = (cents: number): ShownAmount => ({
  amount: toMoney(cents),
  ...toDisplayValue(cents),
});

export const toDisplayableAmount = (cents: number): DisplayableAmount => ({
  amount: toMoney(cents),
  display: toDisplayValue(cents),
});

/** Converts an amount from a request to cents. Rejects amounts that aren't positive. */
export function centsOf(money: unknown): number {
  const cents = Math.round(Number((money as Money | undefined)?.amountE5) / 1000);
  if (!Number.isSafeInteger(cents) || cents <= 0) {
    throw new Refusal(400, {message: 'Escribe un monto mayor que $0.00.'});
  }
  return cents;
}
