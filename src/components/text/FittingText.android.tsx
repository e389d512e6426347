import {StyleSheet, Text, type TextProps} from 'react-native';

/** Android shrinks a text without a lower limit, so one of this size or smaller wraps instead. */
const SMALL = 14;

export function FittingText({numberOfLines = 1, ...props}: TextProps) {
  const {fontSize = SMALL} = StyleSheet.flatten(props.style) ?? {};
  return fontSize > SMALL ? (
    <Text adjustsFontSizeToFit numberOfLines={numberOfLines} {...props} />
  ) : (
    <Text {...props} />
  );
}
