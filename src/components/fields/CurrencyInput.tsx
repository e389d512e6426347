import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, TextInput, type TextStyle} from 'react-native';
import {readableColor} from '#/components/text/readableColor';
import {toFixed} from '#/localisation/money';
import {colors, customColors, fonts, sizes} from '#/theme/theme';

/** An amount with two decimals, bare and with its sign. Both are empty when there is none. */
export type AdaptedAmount = {rawText: string; maskedText: string};

export type CurrencyInputHandle = {
  /** Leaves the field and gives the amount in it. */
  forceBlur: () => AdaptedAmount;
};

export type CurrencyInputProps = {
  value?: string;
  /** Called when the field is left. */
  onValueChange?: (amount: AdaptedAmount) => void;
  /** Takes the focus on appearing. */
  focused?: boolean;
  invalidEmptyValue?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<TextStyle>;
  ref?: Ref<CurrencyInputHandle>;
};

function adapt(text = ''): AdaptedAmount {
  const rawText = toFixed(text);
  return {rawText, maskedText: rawText && `$${rawText}`};
}

const withoutSign = (text: string) => text.replace('$', '').trim();

export function CurrencyInput({
  value,
  onValueChange,
  focused,
  invalidEmptyValue,
  accessibilityLabel,
  style,
  ref,
}: CurrencyInputProps) {
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(() => adapt(value).maskedText);
  const amount = adapt(withoutSign(text));

  // The parent draws again while somebody types: only a value that it changed replaces the text.
  const [takenValue, setTakenValue] = useState(value);
  if (value !== takenValue) {
    setTakenValue(value);
    const {rawText, maskedText} = adapt(value);
    if (value !== undefined && (!rawText || rawText !== amount.rawText)) {
      setText(maskedText);
    }
  }

  useImperativeHandle(ref, () => ({
    forceBlur: () => {
      input.current?.blur();
      return amount;
    },
  }));

  const placeholderColor = invalidEmptyValue ? colors.error : customColors.onSurfaceSecondary;
  return (
    <TextInput
      accessibilityLabel={accessibilityLabel}
      autoFocus={focused}
      keyboardType="decimal-pad"
      onBlur={() => {
        setText(amount.maskedText);
        onValueChange?.(amount);
      }}
      onChangeText={typed => setText(`$${withoutSign(typed)}`)}
      placeholder="$0"
      placeholderTextColor={readableColor(placeholderColor)}
      ref={input}
      selectionColor={colors.onSurface}
      style={[styles.input, style]}
      value={text}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    ...fonts.regular,
    minHeight: sizes.inputHeight,
    fontSize: 18,
    color: colors.onSurface,
    backgroundColor: 'transparent',
  },
});
