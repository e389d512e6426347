import {useState} from 'react';
import {Input, type InputProps} from '#/components/fields/Input';
import {afterPress} from '#/platform/watchPresses';

interface FormFieldProps extends Omit<InputProps, 'error'> {
  /** Why the current text is invalid. */
  error?: string | null;
  /** Whether the user has tried to submit the form. */
  isSubmitted: boolean;
  /** Why the back end has rejected the text. */
  refusal?: string | null;
}

/** A text field that only shows its `error` after the user has left it or tried to submit the form. */
export function FormField({error, isSubmitted, refusal, onBlur, ...input}: FormFieldProps) {
  const {value} = input;
  const [initialText] = useState(value);
  const [textOnBlur, setTextOnBlur] = useState(initialText);
  const isEntered = Boolean(value) && value === textOnBlur && value !== initialText;
  const shownError = refusal || (isSubmitted || isEntered ? error : null);
  return (
    <Input
      {...input}
      error={shownError}
      onBlur={event => {
        afterPress(() => setTextOnBlur(value));
        onBlur?.(event);
      }}
      v2
    />
  );
}
