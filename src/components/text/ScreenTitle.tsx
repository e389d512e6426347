import {HeaderShownContext} from '@react-navigation/elements';
import {useContext} from 'react';
import {Text, type TextProps} from 'react-native';
import {textStyles} from './textStyles';
import {useHeading} from './useHeading';

/**
 * The title of a screen, inside its content. It is a first-level heading, or a second-level heading if the
 * navigator shows a header.
 */
export function ScreenTitle({style, ...rest}: TextProps) {
  const isUnderHeader = useContext(HeaderShownContext);
  const heading = useHeading(String(rest.children), isUnderHeader ? 2 : 1);
  return rest.children ? <Text {...heading} {...rest} style={[textStyles.heading, style]} /> : null;
}
