import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {customColors} from '#/theme/theme';
import type {CardFaceType} from '../card/UseEverywhereCardDisplay';

type CardSlotsProps = {
  slots: CardFaceType[];
  selected: CardFaceType;
  onSelect: (slot: number) => void;
};

/** The tabs that switch between the virtual and the physical card. */
export const CardSlots = ({slots, selected, onSelect}: CardSlotsProps) => (
  <View role="tablist" style={styles.row}>
    {slots.map((type, slot) => (
      <MultiplatformPressable
        accessibilityRole="tab"
        aria-selected={type === selected}
        key={type}
        onPress={() => onSelect(slot)}
        style={[styles.slot, type === selected && styles.selected]}
      >
        <Text style={[textStyles.bold, type === selected && styles.selectedText]}>
          {translate(`use_everywhere_header_${type}`)}
        </Text>
      </MultiplatformPressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  slot: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: customColors.tavuLightGray,
  },
  selected: {borderBottomColor: readableBlue},
  selectedText: {color: readableBlue},
});
