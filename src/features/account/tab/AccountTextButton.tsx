import {StyleSheet, Text} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';

type AccountTextButtonProps = {text: string; onPress: () => void};

/** A link beside a section's title. */
export function AccountTextButton({text, onPress}: AccountTextButtonProps) {
  return (
    <MultiplatformPressable displayAndroidAsIOS onPress={onPress} style={styles.target}>
      <Text style={[textStyles.body, styles.text]}>{text}</Text>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  target: {minWidth: 44, minHeight: 44, justifyContent: 'center'},
  text: {color: readableBlue},
});
