import type {Ref} from 'react';
import {TextInput, type TextInputProps} from 'react-native';

type ChangeHandler = NonNullable<TextInputProps['onChange']>;

/**
 * Keeps the cursor in its place if the app changes the typed text, for example to capitals. By default,
 * browsers move the cursor to the end.
 */
const restoreCursor: ChangeHandler = ({target}) => {
  const field = target as unknown as HTMLInputElement;
  // Browsers don't reveal the cursor's position in e-mail fields.
  if (field.selectionStart !== null) {
    const distanceToEnd = field.value.length - field.selectionStart;
    queueMicrotask(() => {
      const position = field.value.length - distanceToEnd;
      if (field.selectionStart !== position) {
        field.setSelectionRange(position, position);
      }
    });
  }
};

/**
 * A text field that screen readers announce by its `accessibilityLabel`. It keeps the focus when the user
 * submits it with Enter.
 */
export const TextField = (props: TextInputProps & {ref?: Ref<TextInput>}) => (
  <TextInput blurOnSubmit={!props.onSubmitEditing} {...props} onChange={restoreCursor} />
);
