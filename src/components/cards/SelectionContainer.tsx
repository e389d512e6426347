import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';

type SelectionContainerProps = {
  /** Identifies the row in calls of `onSelect` and `onUnselect`. */
  uuid: string;
  selected: boolean;
  onSelect: (uuid: string) => void;
  onUnselect?: (uuid: string) => void;
  leftHandTitle: string;
  leftHandSubitle?: string;
  rightHandText?: string;
  /** Shows a radio button instead of a checkbox. Used in lists of names. */
  isNameContainer?: boolean;
  /** Shows a radio button instead of a checkbox. Used in lists of ways to recover an account. */
  isAccountRecovery?: boolean;
  /** Shown instead of `leftHandSubitle` if `isAccountRecovery` is set. */
  leftHandElement?: ReactNode;
};

/** A row with a checkbox or a radio button. */
export function SelectionContainer({
  uuid,
  selected,
  onSelect,
  onUnselect,
  leftHandTitle,
  leftHandSubitle,
  rightHandText,
  isNameContainer = false,
  isAccountRecovery = false,
  leftHandElement,
}: SelectionContainerProps) {
  const isOneOfSeveral = isNameContainer || isAccountRecovery;
  const [mark, selectedMark] = isOneOfSeveral
    ? (['circle', 'circle-dot'] as const)
    : (['checkbox', 'checkbox-checked'] as const);
  return (
    <MultiplatformPressable
      accessibilityRole={isOneOfSeveral ? 'radio' : 'checkbox'}
      aria-checked={selected}
      onPress={() => (selected ? onUnselect?.(uuid) : onSelect(uuid))}
      style={styles.row}
    >
      <Icon
        color={selected ? readableBlue : customColors.tertiaryText}
        name={selected ? selectedMark : mark}
        size={24}
      />
      <WrappingRow
        end={
          rightHandText && (
            <Text style={[textStyles.bold, selected && styles.selected]}>{rightHandText}</Text>
          )
        }
        style={styles.texts}
      >
        <Text style={textStyles.caption}>{leftHandTitle}</Text>
        {isAccountRecovery && leftHandElement ? (
          leftHandElement
        ) : (
          <Text style={isOneOfSeveral ? textStyles.label : textStyles.bold}>{leftHandSubitle}</Text>
        )}
      </WrappingRow>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: spacing.spacing7x,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
  },
  texts: {flex: 1},
  selected: {color: readableBlue},
});
