import {type StyleProp, Text, type TextStyle} from 'react-native';
import {textStyles} from '#/components/text/textStyles';

type RepaymentHeaderProps = {title: string; customStyle?: StyleProp<TextStyle>};

/** The heading of a section. */
export function RepaymentHeader({title, customStyle}: RepaymentHeaderProps) {
  return (
    <Text aria-level={2} role="heading" style={[textStyles.title, customStyle]}>
      {title}
    </Text>
  );
}
