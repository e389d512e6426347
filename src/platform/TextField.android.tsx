import {type Ref, useId} from 'react';
import {StyleSheet, Text, TextInput, type TextInputProps} from 'react-native';

/**
 * A text field whose name is its `accessibilityLabel`. If the field contains a text or a placeholder,
 * Android's screen reader skips that label, so the name is an invisible text of its own.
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
  // Android ignores a text that isn't on the screen, so this one is transparent.
  name: {position: 'absolute', width: 1, height: 1, color: 'transparent'},
});
