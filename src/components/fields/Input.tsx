import type {Ref} from 'react';
import {StyleSheet, TextInput, type TextInputProps} from 'react-native';
import {readableColor} from '#/components/text/readableColor';
import {colors, customColors, fonts, sizes} from '#/theme/theme';
import {fieldBox} from './fieldBox';
import {useFieldFocus} from './useFieldFocus';

/** The prefix of a Mexican phone number, with which a phone field starts. */
export const MX_CODE = '+52 ';
export const DOLLAR_SIGN = '$';

export type InputProps = TextInputProps & {
  /** Boxed instead of underlined. */
  v2?: boolean;
  ref?: Ref<TextInput>;
};

export function Input({v2 = false, style, onFocus, onBlur, ...others}: InputProps) {
  const {handlers, ring} = useFieldFocus({onFocus, onBlur});
  const isActive = Boolean(others.value) && ![MX_CODE, DOLLAR_SIGN].includes(others.value ?? '');
  return (
    <TextInput
      accessibilityLabel={others.placeholder}
      cursorColor={colors.primary}
      placeholderTextColor={readableColor(customColors.onSurfaceSecondary)}
      selectionColor={colors.primary}
      {...others}
      {...handlers}
      style={[
        styles.plain,
        v2 ? [fieldBox.box, styles.boxed, ring] : ring && styles.focused,
        style,
        v2 && isActive && [fieldBox.active, styles.filled],
      ]}
    />
  );
}

const styles = StyleSheet.create({
  plain: {
    ...fonts.regular,
    height: sizes.inputHeight,
    fontSize: sizes.onboardingFontSize,
    textAlign: 'center',
    color: customColors.secondaryText,
    backgroundColor: customColors.background,
    borderBottomWidth: 2,
    borderColor: customColors.tavuLightGray,
  },
  focused: {borderColor: customColors.tavuBlue},
  boxed: {textAlign: 'left'},
  filled: {backgroundColor: customColors.notificationBackground},
});
