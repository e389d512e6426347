import {Text} from 'react-native';
import {textStyles} from '#/components/text/textStyles';

/** The instructions above a form for the physical card. */
export const OrderPhyicalCardHeaderText = ({text}: {text: string}) => (
  <Text style={textStyles.label}>{text}</Text>
);
