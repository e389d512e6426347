import type {AugmentedInput} from '#/components/products/billerInputs';

/** Whether the biller accepts a barcode of this length. */
export function barCodeIsValid(
  code: string,
  {mask, maxDigits, minDigits}: AugmentedInput,
): boolean {
  const {length} = code;
  return length >= (minDigits ?? mask.length) && length <= (maxDigits ?? mask.length);
}
