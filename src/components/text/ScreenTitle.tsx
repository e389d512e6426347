import {HeaderShownContext} from '@react-navigation/elements';
import {useContext} from 'react';
import {Text, type TextProps} from 'react-native';
import {textStyles} from './textStyles';

/** A title drawn by the screen: a first-level heading, unless the navigator shows one too. */
export function ScreenTitle({style, ...others}: TextProps) {
  const isUnderHeader = useContext(HeaderShownContext);
  return others.children ? (
    <Text
      aria-level={isUnderHeader ? 2 : 1}
      role="heading"
      {...others}
      style={[textStyles.heading, style]}
    />
  ) : null;
}
