import {Text} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';

/** A value that the user has entered, with a button to change it. */
export function FinishedEntry({text, onChange}: {text: string; onChange: () => void}) {
  return (
    <WrappingRow
      end={
        <TextButton isSmall onPress={onChange} text={translate('bill_pay_change_account_number')} />
      }
    >
      <Text style={textStyles.value}>{text}</Text>
    </WrappingRow>
  );
}
