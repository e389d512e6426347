import {useState} from 'react';
import type {TextInputProps} from 'react-native';
import {fieldStyles} from './fieldStyles';

type FocusHandlers = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/** The ring of a field that has the focus, and the handlers that find out whether it has. */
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
