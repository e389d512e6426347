import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {customColors, spacing} from '#/theme/theme';
import {ChoiceMark} from './ChoiceMark';
import {ElevatedContainer} from './ElevatedContainer';

type SelectableContainerProps = {
  onPress: () => void;
  isSelected: boolean;
  /** Makes the card higher, so that a row of badges fits in. */
  hasBadge?: boolean;
  children?: ReactNode;
};

export function SelectableContainer({
  onPress,
  isSelected,
  hasBadge = false,
  children,
}: SelectableContainerProps) {
  return (
    <MultiplatformPressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={styles.target}
    >
      <ElevatedContainer
        customStyles={[styles.card, hasBadge && styles.withBadge, isSelected && styles.selected]}
      >
        <ChoiceMark isChosen={isSelected} />
        <View style={styles.content}>{children}</View>
      </ElevatedContainer>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  target: {width: '100%'},
  card: {
    minHeight: 1.1 * spacing.spacing11x,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    borderWidth: 1.5,
    borderRadius: spacing.cardBorderRadius,
    borderColor: 'transparent',
  },
  withBadge: {minHeight: 1.15 * spacing.spacing11x},
  content: {flex: 1, alignSelf: 'stretch', justifyContent: 'center'},
  selected: {borderColor: customColors.tavuBlue},
});
