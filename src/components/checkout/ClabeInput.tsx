import {Input} from '#/components/fields/Input';
import {translate} from '#/localisation/i18n';
import {readDigits} from '#/localisation/typedText';

type ClabeInputProps = {
  value: string;
  onChange: (clabe: string) => void;
};

/** A text field for the CLABE, the number of the bank account that receives the money. */
export function ClabeInput({value, onChange}: ClabeInputProps) {
  return (
    <Input
      keyboardType="phone-pad"
      label={translate('payment_where_to_send_details')}
      onChangeText={text => onChange(readDigits(text))}
      placeholder="1234"
      v2
      value={value}
    />
  );
}
