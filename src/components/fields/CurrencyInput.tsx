import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import type {StyleProp, TextInput, TextStyle} from 'react-native';
import {translate} from '#/localisation/i18n';
import {formatTypedAmount, isUnclearAmount, PriceFormatter, toFixed} from '#/localisation/money';
import {Input} from './Input';

/** An amount with two decimals, bare and with its sign. Both are empty when there is none. */
type AdaptedAmount = {rawText: string; maskedText: string};

type CurrencyInputHandle = {
  /** Leaves the field and gives the amount in it. */
  forceBlur: () => AdaptedAmount;
};

type CurrencyInputProps = {
  label?: string;
  value?: string;
  /** Called when the field is left. */
  onValueChange?: (amount: AdaptedAmount) => void;
  /** Called with every letter that is typed. */
  onType?: (amount: AdaptedAmount) => void;
  onFocus?: () => void;
  /** Takes the focus on appearing. */
  focused?: boolean;
  /** Asks for an amount while there is none. */
  invalidEmptyValue?: boolean;
  /** What is wrong with the amount. */
  error?: string | null;
  accessibilityLabel?: string;
  style?: StyleProp<TextStyle>;
  ref?: Ref<CurrencyInputHandle>;
};

function adapt(text = ''): AdaptedAmount {
  const rawText = toFixed(text);
  return {rawText, maskedText: rawText && PriceFormatter.format(Number(rawText))};
}

/**
 * What the field shows. Commas only stand there while nobody types: one digit more or less, and they
 * would look like another amount.
 */
function show({rawText, maskedText}: AdaptedAmount, isFocused: boolean) {
  return isFocused && rawText ? `$${rawText.replace('.00', '')}` : maskedText;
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
  const [isFocused, setIsFocused] = useState(false);
  const [text, setText] = useState(() => adapt(value).maskedText);
  const amount = adapt(text);
  const isUnclear = isUnclearAmount(text);

  // A new text would take the selection from whoever came by the Tab key. It is only made once.
  const [selection, setSelection] = useState<{start: number; end: number}>();
  useEffect(() => {
    if (selection) {
      setSelection(undefined);
    }
  }, [selection]);

  // The parent may render while the user types, so only a new `value` replaces the text.
  const [takenValue, setTakenValue] = useState(value);
  if (value !== takenValue) {
    setTakenValue(value);
    const taken = adapt(value);
    if (value !== undefined && taken.rawText !== amount.rawText) {
      setText(show(taken, isFocused));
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
      error={
        isUnclear && !isFocused
          ? translate('amount_unclear')
          : (error ?? (isMissing ? translate('ui_field_missing') : null))
      }
      keyboardType="decimal-pad"
      label={label}
      onBlur={() => {
        setIsFocused(false);
        setText(isUnclear ? text : amount.maskedText);
        onValueChange?.(amount);
      }}
      onChangeText={typed => {
        const shown = formatTypedAmount(typed);
        setText(shown);
        onType?.(adapt(shown));
      }}
      onFocus={() => {
        const shown = show(amount, true);
        setIsFocused(true);
        setText(shown);
        setSelection({start: 0, end: shown.length});
        onFocus?.();
      }}
      placeholder="$0"
      ref={input}
      selection={selection}
      style={style}
      v2
      value={text}
    />
  );
}
