import {StyleSheet, Text} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ChoiceMark} from '#/components/cards/ChoiceMark';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {fonts, spacing} from '#/theme/theme';

type TavuRadioButtonProps = {itemName: string; selected: boolean; onSelect: () => void};

export function TavuRadioButton({itemName, selected, onSelect}: TavuRadioButtonProps) {
  return (
    <MultiplatformPressable
      accessibilityRole="radio"
      aria-checked={selected}
      onPress={onSelect}
      style={styles.row}
    >
      <Text style={[styles.name, selected && styles.selectedName]}>{itemName}</Text>
      <ChoiceMark isChosen={selected} />
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing1x,
  },
  name: {...textStyles.label, flexShrink: 1},
  selectedName: {...fonts.medium, color: readableBlue},
});
