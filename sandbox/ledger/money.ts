import type {DisplayableAmount, DisplayValue, Money, ShownAmount} from '../../src/api/types/money';
import {Refusal} from '../operation';

// All amounts are in cents, unless a name says otherwise.

/** Formats an amount in cents, such as "$1,249.00" for 124900. */
export const showMoney = (cents: number): string =>
  `$${(cents / 100).toLocaleString('en', {minimumFractionDigits: 2})}`;

export const onWire = (cents: number): Money => ({amountE5: cents * 1000, currencyCode: 'MXN'});

export const shown = (cents: number): DisplayValue => ({displayValue: showMoney(cents)});

export const labelled = (label: string, cents: number) => ({label, value: shown(cents)});

export const shownAmount = (cents: number): ShownAmount => ({
  amount: onWire(cents),
  ...shown(cents),
});

export const displayable = (cents: number): DisplayableAmount => ({
  amount: onWire(cents),
  display: shown(cents),
});

/** Converts an amount from a request to cents. Rejects amounts that aren't positive. */
export function centsOf(money: unknown): number {
  const cents = Math.round(Number((money as Money | undefined)?.amountE5) / 1000);
  if (!Number.isSafeInteger(cents) || cents <= 0) {
    throw new Refusal(400, {message: 'Escribe un monto mayor que $0.00.'});
  }
  return cents;
}
