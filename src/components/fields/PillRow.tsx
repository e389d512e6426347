import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {colors, customColors, spacing} from '#/theme/theme';

type PillRowProps = {
  texts: string[];
  selectedIndex: number;
  onPillPress: (text: string, index: number) => void;
  /** Whether the pills are tabs that switch the content below the row. Otherwise they are radio buttons. */
  areTabs?: boolean;
  label?: string;
};

export function PillRow({texts, selectedIndex, onPillPress, areTabs = false, label}: PillRowProps) {
  return (
    <ScrollView
      accessibilityLabel={label}
      accessibilityRole={areTabs ? 'tablist' : 'radiogroup'}
      contentContainerStyle={styles.pills}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
    >
      {texts.map((text, index) => {
        const isSelected = index === selectedIndex;
        return (
          <MultiplatformPressable
            accessibilityRole={areTabs ? 'tab' : 'radio'}
            {...(areTabs ? {'aria-selected': isSelected} : {'aria-checked': isSelected})}
            // biome-ignore lint/suspicious/noArrayIndexKey: two pills may have the same text
            key={index}
            onPress={() => onPillPress(text, index)}
            style={styles.target}
          >
            <View
              style={[styles.pill, !areTabs && styles.option, isSelected && styles.selectedPill]}
            >
              <Text
                style={[
                  textStyles.bold,
                  !areTabs && styles.optionText,
                  isSelected && styles.selectedText,
                ]}
              >
                {text}
              </Text>
            </View>
          </MultiplatformPressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Leaves space for the focus ring around a pill.
  row: {flexGrow: 0, margin: -spacing.spacingHalfx},
  pills: {gap: spacing.spacing1x, padding: spacing.spacingHalfx},
  target: {minHeight: 44, justifyContent: 'center'},
  pill: {
    minHeight: 36,
    paddingHorizontal: spacing.spacing2x,
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: customColors.tavuLightGray,
  },
  // The pills are white, so that they are visible on the grey background of a checkout step too.
  option: {borderWidth: 1, borderColor: readableBlue, backgroundColor: colors.surface},
  optionText: {color: readableBlue},
  selectedPill: {backgroundColor: readableBlue},
  selectedText: {color: colors.surface},
});
