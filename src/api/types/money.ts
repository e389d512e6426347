import type {Money} from '#/localisation/money';

export type {Money};

/** A text that the back end has formatted for display. */
export interface DisplayValue {
  displayValue: string;
}

/** An amount that is shown and may be sent back. */
export interface DisplayableAmount {
  amount: Money;
  display: DisplayValue;
}

/** An amount like `DisplayableAmount`, but with the text in the record itself. */
export interface ShownAmount extends DisplayValue {
  amount: Money;
}

export interface LabelledText {
  label: string;
  value: string;
}

export interface LabelValuePair {
  label: string;
  value: DisplayValue;
}
