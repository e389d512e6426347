import {StyleSheet, Text} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {fonts, spacing} from '#/theme/theme';
import {MultiplatformPressable} from './MultiplatformPressable';

type TouchableTextProps = {text: string; onPress?: () => void; disabled?: boolean};

export function TouchableText({text, onPress, disabled}: TouchableTextProps) {
  return (
    <MultiplatformPressable
      activeOpacity={0.4}
      disabled={disabled}
      displayAndroidAsIOS
      onPress={onPress}
    >
      <Text style={[styles.text, disabled && styles.disabled]}>{text}</Text>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  text: {
    ...fonts.medium,
    fontSize: 20,
    lineHeight: 28,
    padding: spacing.spacing1x,
    textAlign: 'center',
    color: readableBlue,
  },
  disabled: {opacity: 0.4},
});
