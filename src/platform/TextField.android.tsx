import {type Ref, useId, useState} from 'react';
import {StyleSheet, Text, TextInput, type TextInputProps} from 'react-native';

/**
 * A text field that screen readers announce by its `accessibilityLabel`. Android ignores that label if the
 * field contains a text or a placeholder, so the label is also an invisible text next to the field.
 */
export function TextField({
  value,
  onChangeText,
  ...props
}: TextInputProps & {ref?: Ref<TextInput>}) {
  const nameId = useId();
  // If the app changes small letters to capitals, the field still shows them as typed. Otherwise, keyboards
  // with suggestions would repeat them: after "g" has become "G", typing "a" would add "ga".
  const [typed, setTyped] = useState('');
  const isSameText = value?.toUpperCase() === typed.toUpperCase();
  return (
    <>
      <Text aria-hidden id={nameId} style={styles.name}>
        {props.accessibilityLabel}
      </Text>
      <TextInput
        accessibilityLabelledBy={nameId}
        {...props}
        onChangeText={text => {
          setTyped(text);
          onChangeText?.(text);
        }}
        value={isSameText ? typed : value}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // The text is transparent and not outside of the screen, because Android would ignore it there.
  name: {position: 'absolute', width: 1, height: 1, color: 'transparent'},
});
