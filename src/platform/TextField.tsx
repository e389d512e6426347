import type {Ref} from 'react';
import {TextInput, type TextInputProps} from 'react-native';

type ChangeHandler = NonNullable<TextInputProps['onChange']>;

/**
 * A browser moves the cursor to the end as soon as the app writes something else than was typed, such
 * as a capital. A phone leaves it where it is.
 */
const keepCursor: ChangeHandler = ({target}) => {
  const field = target as unknown as HTMLInputElement;
  // Fields for e-mail addresses don't tell.
  if (field.selectionStart !== null) {
    const behind = field.value.length - field.selectionStart;
    queueMicrotask(() => {
      const place = field.value.length - behind;
      if (field.selectionStart !== place) {
        field.setSelectionRange(place, place);
      }
    });
  }
};

/** A text field, called by its `accessibilityLabel`. Enter submits it, and leaves the person in it. */
export const TextField = (props: TextInputProps & {ref?: Ref<TextInput>}) => (
  <TextInput blurOnSubmit={!props.onSubmitEditing} {...props} onChange={keepCursor} />
);
