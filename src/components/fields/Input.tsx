import type {Ref} from 'react';
import {type TextInput, type TextInputProps, View} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {TextField} from '#/platform/TextField';
import {customColors} from '#/theme/theme';
import {FieldError, useFieldError} from './FieldError';
import {FieldLabel} from './FieldLabel';
import {useFormLock} from './FormLock';
import {fieldStyles} from './fieldStyles';
import {useFieldFocus} from './useFieldFocus';
import {useLockedProps} from './useLockedProps';

/** The prefix of Mexican phone numbers. Phone fields start with it. */
export const MX_CODE = '+52 ';
/** Not used yet, because `CurrencyInput` adds the dollar sign itself. */
export const DOLLAR_SIGN = '$';

export type InputProps = TextInputProps & {
  /** Draws a box around the text instead of a line below it. */
  v2?: boolean;
  /** The label on the field's border. It stays visible when the user types. */
  label?: string;
  error?: string | null;
  ref?: Ref<TextInput>;
};

export function Input({v2 = false, label, error, style, onFocus, onBlur, ...rest}: InputProps) {
  const {handlers, hasFocus} = useFieldFocus({onFocus, onBlur});
  const {errorId, errorProps} = useFieldError(error);
  const {isGrey} = useFormLock();
  const lockedProps = useLockedProps();
  return (
    <View style={!!label && fieldStyles.labelled}>
      <TextField
        accessibilityLabel={label ?? rest.placeholder}
        cursorColor={readableBlue}
        placeholderTextColor={customColors.tertiaryText}
        selectionColor={readableBlue}
        {...errorProps}
        {...rest}
        {...handlers}
        {...lockedProps}
        style={[
          fieldStyles.text,
          v2 ? fieldStyles.box : fieldStyles.line,
          hasFocus && (v2 ? fieldStyles.focused : fieldStyles.focusedLine),
          style,
          isGrey && [fieldStyles.locked, fieldStyles.lockedText],
          !!error && fieldStyles.wrong,
        ]}
      />
      <FieldLabel text={label} />
      <FieldError id={errorId} text={error} />
    </View>
  );
}
