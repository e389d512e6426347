import {StyleSheet, Text} from 'react-native';
import {translate} from '#/localisation/i18n';
import {fonts, spacing} from '#/theme/theme';
import {MultiplatformPressable} from './MultiplatformPressable';
import {readableBlue} from './readableColor';

type ForgotEntryProps = {onPress?: () => void; disabled?: boolean; condensed?: boolean};

export function ForgotEntry({onPress, disabled, condensed}: ForgotEntryProps) {
  return (
    <MultiplatformPressable
      disabled={disabled}
      onPress={onPress}
      style={[styles.key, condensed && styles.condensed]}
    >
      <Text style={[styles.text, disabled && styles.disabled]}>{translate('ui_forgot')}</Text>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  key: {
    flex: 1,
    paddingVertical: spacing.spacing2x,
    borderRadius: spacing.spacing4x,
    alignItems: 'center',
    justifyContent: 'center',
  },
  condensed: {paddingVertical: spacing.spacing1x},
  text: {
    ...fonts.regular,
    fontSize: 14,
    lineHeight: 16,
    textAlign: 'center',
    color: readableBlue,
  },
  disabled: {opacity: 0.4},
});
