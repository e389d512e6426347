import {Text} from 'react-native';
import {textStyles} from '#/components/text/textStyles';

/** A line of a `GrayBackgroundContainerWithTitle`. */
export function GrayBackgroundContainerTextText({text}: {text: string}) {
  return <Text style={textStyles.label}>{text}</Text>;
}
