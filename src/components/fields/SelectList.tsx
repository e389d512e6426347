import {PixelRatio, StyleSheet, Text} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {LongList} from '#/components/lists/LongList';
import {BottomSheet} from '#/components/sheets/BottomSheet';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {customColors, fonts, spacing} from '#/theme/theme';
import {FieldError} from './FieldError';

export type SelectOption = {label: string; value: string};

type SelectListProps = {
  title?: string;
  options: SelectOption[];
  value: string;
  isOpen: boolean;
  onChoose: (value: string) => void;
  onClose: () => void;
  error?: string | null;
};

/** The height of an option, which is enough for two lines of text. */
const OPTION_HEIGHT = 52 * PixelRatio.getFontScale();

/** A list of options in a bottom sheet. */
export function SelectList({
  title,
  options,
  value,
  isOpen,
  onChoose,
  onClose,
  error,
}: SelectListProps) {
  const chosenIndex = options.findIndex(option => option.value === value);
  return (
    <BottomSheet isList isVisible={isOpen} onCancel={onClose} title={title}>
      <FieldError style={styles.error} text={error} />
      <LongList
        accessibilityRole="radiogroup"
        data={options}
        getItemLayout={(_, index) => ({
          length: OPTION_HEIGHT,
          offset: OPTION_HEIGHT * index,
          index,
        })}
        initialScrollIndex={Math.max(chosenIndex - 3, 0)}
        keyExtractor={option => option.value}
        renderItem={({item}) => {
          const isChosen = item.value !== '' && item.value === value;
          return (
            <MultiplatformPressable
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(item.value)}
              style={styles.row}
            >
              <Text
                numberOfLines={2}
                style={[
                  styles.label,
                  !item.value && styles.emptyLabel,
                  isChosen && styles.chosenLabel,
                ]}
              >
                {item.label}
              </Text>
              {isChosen && <Icon color={readableBlue} name="check" size={20} />}
            </MultiplatformPressable>
          );
        }}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  error: {marginHorizontal: spacing.gutter},
  row: {
    height: OPTION_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.gutter,
  },
  label: {...textStyles.label, flexShrink: 1},
  emptyLabel: {color: customColors.tertiaryText},
  chosenLabel: {...fonts.medium, color: readableBlue},
});
