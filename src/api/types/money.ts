/** An amount in units of 10^-5 of the currency: one peso is 100000. */
export interface Money {
  amountE5: number;
  currencyCode: string;
}

/** A text that the back end has made ready to be shown. */
export interface DisplayValue {
  displayValue: string;
}

/** An amount that is shown and may be sent back. */
export interface DisplayableAmount {
  amount: Money;
  display: DisplayValue;
}

/** The same as a `DisplayableAmount`, with the text in the record itself. */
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
