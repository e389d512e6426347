import type {Ref} from 'react';
import {TextInput, type TextInputProps} from 'react-native';

/** A text field, called by its `accessibilityLabel`. Enter submits it, and leaves the person in it. */
export const TextField = (props: TextInputProps & {ref?: Ref<TextInput>}) => (
  <TextInput blurOnSubmit={!props.onSubmitEditing} {...props} />
);
