import {HeaderShownContext} from '@react-navigation/elements';
import {useContext} from 'react';
import {Text, type TextProps} from 'react-native';
import {textStyles} from './textStyles';
import {useHeading} from './useHeading';

/** A title drawn by the screen: a first-level heading, unless the navigator shows one too. */
export function ScreenTitle({style, ...rest}: TextProps) {
  const isUnderHeader = useContext(HeaderShownContext);
  const heading = useHeading(String(rest.children), isUnderHeader ? 2 : 1);
  return rest.children ? <Text {...heading} {...rest} style={[textStyles.heading, style]} /> : null;
}
