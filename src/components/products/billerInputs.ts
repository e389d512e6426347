import type {BillerInput, Product} from '#/api/types/home';

export interface AugmentedInput extends BillerInput {
  /**
   * The format of the text. "0" stands for a digit, "*" for any character, and square brackets for an
   * optional part.
   */
  mask: string;
  /** The mask as the back end sent it. */
  originalMask: string;
  isRange: boolean;
  /** The minimum and maximum number of digits. Both are null if the length is fixed. */
  minDigits: number | null;
  maxDigits: number | null;
}

export type WithAugmentedInputs<P extends Product> = Omit<P, 'supportedInputs'> & {
  supportedInputs: AugmentedInput[];
};

/** Converts a mask from the back end to the format that the input fields use. */
function transformMask(mask: string, keyboardType: string): string {
  const digits = mask.replaceAll('9', '0');
  const characters = keyboardType === 'ALPHANUMERIC' ? digits.replaceAll('0', '*') : digits;
  const [required = '', optional] = characters.replaceAll('X', '*').split('?');
  return optional === undefined ? required : `${required}[${optional}]`;
}

const isAugmented = (input: BillerInput): input is AugmentedInput => 'originalMask' in input;

function getAugmentedInput(input: BillerInput): AugmentedInput {
  if (isAugmented(input)) {
    return input;
  }
  const [required = '', optional] = input.mask.split('?');
  const isRange = optional !== undefined;
  return {
    ...input,
    mask: transformMask(input.mask, input.keyboardType),
    originalMask: input.mask,
    isRange,
    minDigits: isRange ? required.length : null,
    maxDigits: isRange ? required.length + optional.length : null,
  };
}

/**
 * Converts the masks in the product's `supportedInputs` for text fields. The children of the product are not
 * converted.
 */
export const maybeMapSupportedInputs = <P extends Product>(product: P): WithAugmentedInputs<P> => ({
  ...product,
  supportedInputs: product.supportedInputs?.filter(({mask}) => mask).map(getAugmentedInput) ?? [],
});
