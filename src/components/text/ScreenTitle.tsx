import {HeaderShownContext} from '@react-navigation/elements';
import {useContext} from 'react';
import {Text, type TextProps} from 'react-native';
import {textStyles} from './textStyles';

/** The title that a screen draws itself. It is the page's first heading, or follows the navigator's. */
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
