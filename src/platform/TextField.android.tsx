import {type Ref, useId} from 'react';
import {StyleSheet, Text, TextInput, type TextInputProps} from 'react-native';

/**
 * A text field that screen readers announce by its `accessibilityLabel`. Android ignores that label if the
 * field contains a text or a placeholder, so the label is also an invisible text next to the field.
 */
export function TextField(props: TextInputProps & {ref?: Ref<TextInput>}) {
  const nameId = useId();
  return (
    <>
      <Text aria-hidden id={nameId} style={styles.name}>
        {props.accessibilityLabel}
      </Text>
      <TextInput accessibilityLabelledBy={nameId} {...props} />
    </>
  );
}

const styles = StyleSheet.create({
  // The text is transparent and not outside of the screen, because Android would ignore it there.
  name: {position: 'absolute', width: 1, height: 1, color: 'transparent'},
});
