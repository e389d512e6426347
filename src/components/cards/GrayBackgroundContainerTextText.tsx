import {StyleSheet, Text} from 'react-native';
import {textStyles} from '#/components/text/textStyles';

/** A line of a `GrayBackgroundContainerWithTitle`. */
export function GrayBackgroundContainerTextText({text}: {text: string}) {
  return <Text style={[textStyles.label, styles.text]}>{text}</Text>;
}

const styles = StyleSheet.create({text: {fontSize: 18}});
