import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {PinEntryIndicator} from './PinEntryIndicator';
import {PIN_LENGTH} from './pinKeys';

type PinEntryIndicatorGroupProps = {
  currentEntry: string;
  Indicator?: ComponentType<{filled: boolean}>;
};

const digitPositions = Array.from({length: PIN_LENGTH}, (_, position) => position);

export function PinEntryIndicatorGroup({
  currentEntry,
  Indicator = PinEntryIndicator,
}: PinEntryIndicatorGroupProps) {
  return (
    <View
      accessibilityLabel={translate('pin_typed', {0: currentEntry.length, 1: PIN_LENGTH})}
      accessibilityRole="image"
      style={styles.row}
    >
      {digitPositions.map(position => (
        <Indicator filled={currentEntry.length > position} key={position} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', marginHorizontal: spacing.spacing2x},
});
