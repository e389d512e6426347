import {useState} from 'react';
import {StyleSheet, type TextInputProps} from 'react-native';
import {customColors} from '#/theme/theme';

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
  return {handlers, ring: hasFocus && styles.ring};
}

const styles = StyleSheet.create({
  ring: {
    borderColor: customColors.tavuBlue,
    boxShadow: `0 0 0 3px ${customColors.tavuLightBlue}`,
  },
});
