import type {AugmentedInput} from '#/components/products/billerInputs';

/** Whether the code has a length that the biller accepts. */
export function barCodeIsValid(
  code: string,
  {mask, maxDigits, minDigits}: AugmentedInput,
): boolean {
  const {length} = code;
  return length >= (minDigits ?? mask.length) && length <= (maxDigits ?? mask.length);
}
