import {StyleSheet, Text, type TextProps} from 'react-native';

/** From here on, Android could shrink a text until nobody can read it: it knows no lower limit. */
const SMALL = 14;

export function FittingText({numberOfLines = 1, ...props}: TextProps) {
  const {fontSize = SMALL} = StyleSheet.flatten(props.style) ?? {};
  return fontSize > SMALL ? (
    <Text adjustsFontSizeToFit numberOfLines={numberOfLines} {...props} />
  ) : (
    <Text {...props} />
  );
}
