import {Input} from '#/components/fields/Input';
import {translate} from '#/localisation/i18n';

type ClabeInputProps = {
  value: string;
  onChange: (clabe: string) => void;
  isMutable?: boolean;
};

/** The number of the bank account that money is sent to. */
export function ClabeInput({value, onChange, isMutable = true}: ClabeInputProps) {
  return (
    <Input
      editable={isMutable}
      keyboardType="phone-pad"
      label={translate('payment_where_to_send_details')}
      onChangeText={text => onChange(text.replace(/\s/g, ''))}
      placeholder="1234"
      v2
      value={value}
    />
  );
}
