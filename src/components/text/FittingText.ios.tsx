import {Text, type TextProps} from 'react-native';

export function FittingText(props: TextProps) {
  return <Text adjustsFontSizeToFit minimumFontScale={0.6} numberOfLines={1} {...props} />;
}
