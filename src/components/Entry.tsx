/*
 * Renders one pressable key that reports its own `value` when pressed, so a parent can give the
 * same handler to several keys.
 */
import {StyleSheet, Text} from 'react-native';
import {colors, fonts, spacing} from '#/theme/theme';
import {MultiplatformPressable} from './MultiplatformPressable';

type EntryProps = {
  value: string;
  onPress: (value: string) => void;
  disabled?: boolean;
  condensed?: boolean;
};

/** A key of the PIN pad. */
export function Entry({value, onPress, disabled, condensed}: EntryProps) {
  return (
    <MultiplatformPressable
      disabled={disabled}
      displayAndroidAsIOS
      onPress={() => onPress(value)}
      style={[styles.key, condensed && styles.condensed]}
    >
      <Text style={[styles.text, disabled && styles.disabled]}>{value}</Text>
    </MultiplatformPressable>
  );
}

/**
 * `flex: 1` lets keys in a row share its width equally. `condensed` comes later in the style array
 * and so replaces the vertical padding of `key`; `disabled` dims the text alone.
 */
const styles = StyleSheet.create({
  key: {
    flex: 1,
    paddingVertical: spacing.spacing2x,
    borderRadius: spacing.spacing4x,
    alignItems: 'center',
    justifyContent: 'center',
  },
  condensed: {paddingVertical: spacing.spacing1x},
  text: {...fonts.regular, fontSize: 24, lineHeight: 32, color: colors.primary},
  disabled: {opacity: 0.4},
});
