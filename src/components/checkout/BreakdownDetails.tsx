import {Text} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {colors} from '#/theme/theme';

/** The notes below a cost breakdown, one per line. */
export function BreakdownDetails({details = []}: {details?: string[]}) {
  return details.map(detail => (
    <Text key={detail} style={[textStyles.caption, {color: colors.onSurface}]}>
      {detail}
    </Text>
  ));
}
