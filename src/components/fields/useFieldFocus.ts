import {useState} from 'react';
import type {TextInputProps} from 'react-native';
import {fieldStyles} from './fieldStyles';

type FocusHandlers = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/**
 * Tracks whether a field has the focus. Returns the handlers that the field needs, and the style of its focus
 * ring.
 */
export function useFieldFocus({onFocus, onBlur}: FocusHandlers) {
  const [hasFocus, setHasFocus] = useState(false);
  const handlers: Required<FocusHandlers> = {
    onFocus: event => {
      setHasFocus(true);
      onFocus?.(event);
    },
    onBlur: event => {
      setHasFocus(false);
      onBlur?.(event);
    },
  };
  return {hasFocus, handlers, ring: hasFocus && fieldStyles.focused};
}
