import {StyleSheet, Text, View} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

/** What was entered before, with a button to change it. */
export function FinishedEntry({text, onChange}: {text: string; onChange: () => void}) {
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{text}</Text>
      <TextButton
        isSmall
        onPress={onChange}
        style={styles.button}
        text={translate('bill_pay_change_account_number')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Where both don't fit beside each other, the button goes below.
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.spacing1x},
  text: {...textStyles.value, flexShrink: 1},
  button: {marginLeft: 'auto'},
});
