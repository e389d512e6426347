import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {Input, type InputProps} from '#/components/fields/Input';
import {afterPress} from '#/platform/watchPresses';

interface FormFieldProps extends Omit<InputProps, 'error'> {
  /** Why the current text is invalid. */
  error?: string | null;
  /** Whether the user has tried to submit the form. */
  isSubmitted: boolean;
  /** Why the back end has rejected the text. */
  refusal?: string | null;
  /** An element below the error, such as a button that corrects the text. */
  remedy?: ReactNode;
}

/** A text field that only shows its `error` after the user has left it or tried to submit the form. */
export function FormField({error, isSubmitted, refusal, remedy, onBlur, ...input}: FormFieldProps) {
  const {value} = input;
  const [initialText] = useState(value);
  const [textOnBlur, setTextOnBlur] = useState(initialText);
  const isEntered = Boolean(value) && value === textOnBlur && value !== initialText;
  const shownError = refusal || (isSubmitted || isEntered ? error : null);
  return (
    <View>
      <Input
        {...input}
        error={shownError}
        onBlur={event => {
          afterPress(() => setTextOnBlur(value));
          onBlur?.(event);
        }}
        v2
      />
      {shownError ? remedy : null}
    </View>
  );
}
