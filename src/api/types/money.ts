/** An amount in units of 10^-5 of the currency: one peso is 100000. */
export interface Money {
  amountE5: number;
  currencyCode: string;
}

/** A text that the back end has made ready to be shown. */
export interface DisplayValue {
  displayValue: string;
}
