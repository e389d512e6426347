import type {AugmentedInput} from '#/components/products/billerInputs';

/** Whether a code is as long as those of the biller. */
export function barCodeIsValid(
  code: string,
  {mask, maxDigits, minDigits}: AugmentedInput,
): boolean {
  const {length} = code;
  return length >= (minDigits ?? mask.length) && length <= (maxDigits ?? mask.length);
}
