import type {Money} from '#/localisation/money';

export type {Money};

/** A text that the app shows exactly as the back end has formatted it. */
export interface DisplayValue {
  displayValue: string;
}

/** An amount and its text for display. */
export interface DisplayableAmount {
  amount: Money;
  display: DisplayValue;
}

/** An amount and its text for display. Unlike in `DisplayableAmount`, the text isn't nested. */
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
