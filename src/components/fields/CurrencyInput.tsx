import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import type {StyleProp, TextInput, TextStyle} from 'react-native';
import {translate} from '#/localisation/i18n';
import {toFixed} from '#/localisation/money';
import {Input} from './Input';

/**
 * An amount as `rawText`, such as "1234.50", and as `maskedText`, such as "$1234.50". Without an amount, both are
 * empty.
 */
type AdaptedAmount = {rawText: string; maskedText: string};

type CurrencyInputHandle = {
  /** Removes the focus from the field and returns its amount. */
  forceBlur: () => AdaptedAmount;
};

type CurrencyInputProps = {
  label?: string;
  value?: string;
  /** Called when the field loses the focus. */
  onValueChange?: (amount: AdaptedAmount) => void;
  /** Called on every change of the text. */
  onType?: (amount: AdaptedAmount) => void;
  onFocus?: () => void;
  /** Focuses the field when it appears. */
  focused?: boolean;
  /** Shows an error while the field is empty. */
  invalidEmptyValue?: boolean;
  error?: string | null;
  accessibilityLabel?: string;
  style?: StyleProp<TextStyle>;
  ref?: Ref<CurrencyInputHandle>;
};

function toAmount(text = ''): AdaptedAmount {
  const rawText = toFixed(text);
  return {rawText, maskedText: rawText && `$${rawText}`};
}

export function CurrencyInput({
  label,
  value,
  onValueChange,
  onType,
  onFocus,
  focused,
  invalidEmptyValue = false,
  error,
  accessibilityLabel = label,
  style,
  ref,
}: CurrencyInputProps) {
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(() => toAmount(value).maskedText);
  const amount = toAmount(text);

  // Only a new `value` replaces the text. If the parent re-renders with the same `value`, the field keeps
  // what the user has typed.
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    const newAmount = toAmount(value);
    if (value !== undefined && newAmount.rawText !== amount.rawText) {
      setText(newAmount.maskedText);
    }
  }

  useImperativeHandle(ref, () => ({
    forceBlur: () => {
      input.current?.blur();
      return amount;
    },
  }));

  const isMissing = invalidEmptyValue && !text;
  return (
    <Input
      accessibilityLabel={accessibilityLabel}
      autoFocus={focused}
      error={error ?? (isMissing ? translate('ui_field_missing') : null)}
      keyboardType="decimal-pad"
      label={label}
      onBlur={() => {
        setText(amount.maskedText);
        onValueChange?.(amount);
      }}
      onChangeText={typed => {
        const shown = `$${typed.replaceAll('$', '').trim()}`;
        setText(shown);
        onType?.(toAmount(shown));
      }}
      onFocus={onFocus}
      placeholder="$0"
      ref={input}
      style={style}
      v2
      value={text}
    />
  );
}
