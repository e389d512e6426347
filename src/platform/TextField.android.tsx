import {type Ref, useId} from 'react';
import {StyleSheet, Text, TextInput, type TextInputProps} from 'react-native';

/**
 * A text field, called by its `accessibilityLabel`. Android's screen reader leaves that out as soon as
 * there is a text or a placeholder in the field, unless the name is a text of its own.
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
  // It has to be on the screen, but nobody sees it.
  name: {position: 'absolute', width: 1, height: 1, color: 'transparent'},
});
