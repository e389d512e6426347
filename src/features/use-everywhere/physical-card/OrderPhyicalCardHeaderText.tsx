import {Text} from 'react-native';
import {textStyles} from '#/components/text/textStyles';

/** Says what to fill in on a form of the physical card. */
export const OrderPhyicalCardHeaderText = ({text}: {text: string}) => (
  <Text style={textStyles.label}>{text}</Text>
);
