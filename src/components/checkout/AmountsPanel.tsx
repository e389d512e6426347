import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {DisplayValue, Money} from '#/api/types/money';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {colors, spacing} from '#/theme/theme';

type AmountOption = {amount?: Money | null; display: DisplayValue};

type AmountsPanelProps<Option> = {
  amounts: Option[];
  /** The selected item of `amounts`. If it is missing, the amount that the user pressed last is selected. */
  selected?: Option | null;
  onClick: (option: Option) => void;
};

export function AmountsPanel<Option extends AmountOption>({
  amounts,
  selected,
  onClick,
}: AmountsPanelProps<Option>) {
  const [pressed, setPressed] = useState(selected);

  useEffect(() => {
    if (selected) {
      setPressed(selected);
    }
  }, [selected]);

  function press(option: Option) {
    onClick(option);
    setPressed(option);
  }

  return (
    <View accessibilityRole="radiogroup" style={styles.chips}>
      {amounts.map((option, index) => {
        const isChosen = option === (selected ?? pressed);
        return (
          <MultiplatformPressable
            accessibilityRole="radio"
            aria-checked={isChosen}
            hideRippleOverflow
            // biome-ignore lint/suspicious/noArrayIndexKey: two amounts may be equal
            key={`amount-selection-${index}-${option.amount?.amountE5 ?? 0}`}
            onPress={() => press(option)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <Text style={[textStyles.bold, styles.text, isChosen && styles.chosenText]}>
              {option.display.displayValue}
            </Text>
          </MultiplatformPressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing1x},
  chip: {
    minWidth: spacing.spacing10x,
    minHeight: 44,
    paddingHorizontal: spacing.spacingOneAndHalfx,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    borderWidth: 1,
    borderColor: readableBlue,
    backgroundColor: colors.surface,
  },
  chosen: {backgroundColor: readableBlue},
  text: {color: readableBlue},
  chosenText: {color: colors.surface},
});
