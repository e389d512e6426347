import {FlatList, Modal, Pressable, StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {sheetStyles} from '#/components/sheets/sheetStyles';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, fonts, spacing} from '#/theme/theme';

export type SelectOption = {label: string; value: string};

type SelectListProps = {
  title?: string;
  options: SelectOption[];
  value: string;
  isOpen: boolean;
  onChoose: (value: string) => void;
  onClose: () => void;
};

const ROW_HEIGHT = 52;

/** Slides a list of options over the screen. */
export function SelectList({title, options, value, isOpen, onChoose, onClose}: SelectListProps) {
  const chosenIndex = options.findIndex(option => option.value === value);
  return (
    <Modal animationType="fade" onRequestClose={onClose} transparent visible={isOpen}>
      <View style={styles.window}>
        <Pressable
          accessibilityLabel={translate('ui_close')}
          accessibilityRole="button"
          onPress={onClose}
          style={sheetStyles.backdrop}
        />
        <View style={[sheetStyles.sheet, styles.sheet]}>
          {title ? (
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          ) : null}
          <FlatList
            data={options}
            getItemLayout={(_, index) => ({
              length: ROW_HEIGHT,
              offset: ROW_HEIGHT * index,
              index,
            })}
            initialScrollIndex={Math.max(chosenIndex - 3, 0)}
            keyExtractor={option => option.value}
            renderItem={({item}) => {
              const isChosen = item.value === value;
              return (
                <MultiplatformPressable
                  accessibilityRole="radio"
                  aria-checked={isChosen}
                  onPress={() => onChoose(item.value)}
                  style={styles.row}
                >
                  <Text
                    numberOfLines={1}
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
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: {flex: 1, justifyContent: 'flex-end', alignItems: 'center'},
  sheet: {
    width: '100%',
    maxWidth: 480,
    maxHeight: '70%',
    paddingVertical: spacing.spacing2x,
  },
  title: {
    ...textStyles.value,
    marginBottom: spacing.spacing1x,
    marginHorizontal: spacing.spacing3x,
  },
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.spacing3x,
  },
  label: {...textStyles.label, flexShrink: 1},
  emptyLabel: {color: customColors.tertiaryText},
  chosenLabel: {...fonts.medium, color: readableBlue},
});
