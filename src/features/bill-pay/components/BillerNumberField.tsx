import {Input, type InputProps} from '#/components/fields/Input';
import type {AugmentedInput} from '#/components/products/billerInputs';

/** Returns an example in the biller's format, such as "55 0000 0000" for a phone number. */
function getExample({mask, type}: AugmentedInput): string {
  const example = mask.replace(/[[\]]/g, '').replaceAll('*', '0');
  return type === 'PHONE_NUMBER' ? `55 ${example.slice(2).trimStart()}` : example;
}

/** A field for the number that identifies the user to a biller. */
export function BillerNumberField({input, ...others}: InputProps & {input: AugmentedInput}) {
  return (
    <Input
      keyboardType={input.keyboardType === 'ALPHANUMERIC' ? 'default' : 'phone-pad'}
      placeholder={getExample(input)}
      v2
      {...others}
    />
  );
}
