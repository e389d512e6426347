import {StyleSheet, Text} from 'react-native';
import {TouchDownPressable} from '#/components/buttons/TouchDownPressable';
import {readableBlue} from '#/components/text/readableColor';
import {Icon, type IconName} from '#/svg/Icon';
import {fonts, spacing} from '#/theme/theme';

type EntryProps = {
  value: string;
  /** An icon that the key shows instead of its value. */
  icon?: IconName;
  onPress: (value: string) => void;
  disabled?: boolean;
  condensed?: boolean;
  /** The accessible name of the key. The default is its value. */
  accessibilityLabel?: string;
};

/** Limits the font size of the keys. With larger keys, the last row wouldn't fit on small screens. */
export const MAX_KEY_FONT_SCALE = 1.5;

/** A key of the PIN pad. */
export function Entry({value, icon, onPress, disabled, condensed, accessibilityLabel}: EntryProps) {
  return (
    <TouchDownPressable
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      onPress={() => onPress(value)}
      style={[keyStyles.key, condensed && keyStyles.condensed]}
    >
      {icon ? (
        <Icon color={readableBlue} name={icon} size={28} />
      ) : (
        <Text maxFontSizeMultiplier={MAX_KEY_FONT_SCALE} style={styles.text}>
          {value}
        </Text>
      )}
    </TouchDownPressable>
  );
}

export const keyStyles = StyleSheet.create({
  key: {
    flex: 1,
    paddingVertical: spacing.spacing2x,
    borderRadius: spacing.spacing4x,
    alignItems: 'center',
    justifyContent: 'center',
  },
  condensed: {paddingVertical: spacing.spacing1x},
});

const styles = StyleSheet.create({
  text: {...fonts.regular, fontSize: 24, lineHeight: 32, color: readableBlue},
});
