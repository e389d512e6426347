import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {colors, customColors, spacing} from '#/theme/theme';

type PillSelectorProps = {
  pillTexts: string[];
  /** The pill for everything is at 0, so the first of `pillTexts` is at 1. */
  onPillPress: (text: string, index: number) => void;
  selectedIndex: number;
  viewAllTextKey: TranslationKey;
};

export function PillSelector({
  pillTexts,
  onPillPress,
  selectedIndex,
  viewAllTextKey,
}: PillSelectorProps) {
  return (
    <ScrollView
      accessibilityRole="tablist"
      contentContainerStyle={styles.pills}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
    >
      {[translate(viewAllTextKey), ...pillTexts].map((text, index) => {
        const isSelected = index === selectedIndex;
        return (
          <MultiplatformPressable
            accessibilityRole="tab"
            aria-selected={isSelected}
            // biome-ignore lint/suspicious/noArrayIndexKey: two pills may have the same text
            key={index}
            onPress={() => onPillPress(text, index)}
            style={styles.target}
          >
            <View style={[styles.pill, isSelected && styles.selectedPill]}>
              <Text style={[textStyles.bold, isSelected && styles.selectedText]}>{text}</Text>
            </View>
          </MultiplatformPressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // The room around the pills keeps the ring of the one with the focus whole.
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
  selectedPill: {backgroundColor: readableBlue},
  selectedText: {color: colors.surface},
});
