import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {Input, type InputProps} from '#/components/fields/Input';
import {afterPress} from '#/platform/watchPresses';

interface FormFieldProps extends Omit<InputProps, 'error'> {
  /** What is wrong with the current text. */
  error?: string | null;
  /** Whether the user has tried to submit the form. */
  isSubmitted: boolean;
  /** Why the back end has refused it. */
  refusal?: string | null;
  /** Shown below the error, to help fix it. */
  remedy?: ReactNode;
}

/** Shows its error only after the user has left the field or tried to submit the form. */
export function FormField({error, isSubmitted, refusal, remedy, onBlur, ...input}: FormFieldProps) {
  const {value} = input;
  const [firstText] = useState(value);
  const [leftText, setLeftText] = useState(firstText);
  const isDone = Boolean(value) && value === leftText && value !== firstText;
  const shownError = refusal || (isSubmitted || isDone ? error : null);
  return (
    <View>
      <Input
        {...input}
        error={shownError}
        onBlur={event => {
          afterPress(() => setLeftText(value));
          onBlur?.(event);
        }}
        v2
      />
      {shownError ? remedy : null}
    </View>
  );
}
