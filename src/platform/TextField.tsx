import type {Ref} from 'react';
import {TextInput, type TextInputProps} from 'react-native';

type ChangeHandler = NonNullable<TextInputProps['onChange']>;

/**
 * Restores the cursor's position. If the app changes what was typed, for example to capitals, browsers
 * move the cursor to the end. Phones don't.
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

/** A text field whose name is its `accessibilityLabel`. If Enter submits it, it keeps the focus. */
export const TextField = (props: TextInputProps & {ref?: Ref<TextInput>}) => (
  <TextInput blurOnSubmit={!props.onSubmitEditing} {...props} onChange={restoreCursor} />
);
