import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {EditableBox} from '#/components/fields/EditableBox';
import {useFormLock} from '#/components/fields/FormLock';
import {fieldStyles} from '#/components/fields/fieldStyles';
import {useFieldFocus} from '#/components/fields/useFieldFocus';
import {useLockedProps} from '#/components/fields/useLockedProps';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {toFixed} from '#/localisation/money';
import {TextField} from '#/platform/TextField';
import {customColors, spacing} from '#/theme/theme';

type AmountContainerProps = {
  initialAmount?: string;
  updateAmount: (amount: string) => void;
  /** Whether the user has typed an amount, or the field started with one. */
  hasInput: boolean;
  setHasInput: (hasInput: boolean) => void;
};

export function AmountContainer({
  initialAmount = '',
  updateAmount,
  hasInput,
  setHasInput,
}: AmountContainerProps) {
  const [text, setText] = useState(initialAmount);
  const {handlers, hasFocus} = useFieldFocus({onBlur: () => setText(toFixed(text) || text)});
  const {isGrey} = useFormLock();

  function changeText(typed: string) {
    setText(typed);
    updateAmount(typed);
    if (!hasInput) {
      setHasInput(true);
    }
  }

  return (
    <EditableBox title={translate('ott_purchase_amount')}>
      <View style={[styles.row, hasFocus && fieldStyles.focusedLine]}>
        <Text style={[textStyles.figure, (!hasInput || isGrey) && styles.placeholder]}>$</Text>
        <TextField
          accessibilityLabel={translate('ott_purchase_amount')}
          autoFocus
          {...handlers}
          inputMode="decimal"
          onChangeText={changeText}
          placeholder="0.00"
          placeholderTextColor={styles.placeholder.color}
          style={[textStyles.figure, styles.input, isGrey && styles.placeholder]}
          value={text}
          {...useLockedProps()}
        />
      </View>
      <Text style={[textStyles.caption, styles.placeholder, styles.note]}>
        {translate('amount_entry_description')}
      </Text>
    </EditableBox>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingHalfx,
    borderBottomWidth: 2,
    borderColor: customColors.tertiaryText,
  },
  placeholder: {color: readableColor(customColors.onSurfaceSecondary)},
  note: {marginTop: spacing.spacing1x},
  input: {
    flex: 1,
    minWidth: 0,
    height: spacing.spacing6x,
    padding: 0,
  },
});
