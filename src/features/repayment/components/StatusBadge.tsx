import {Text} from 'react-native';
import {BadgeFrame} from '#/components/badges/BadgeFrame';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {colors, customColors} from '#/theme/theme';

const overdueBadge = {
  text: 'repayment_loan_overdue',
  color: readableColor(customColors.alert),
} as const;
const processingBadge = {text: 'repayment_loan_processing', color: readableBlue} as const;

/** Shows "overdue" for the status `OVERDUE`, and "processing" for all others. */
export function StatusBadge({status}: {status: string}) {
  const {color, text} = status === 'OVERDUE' ? overdueBadge : processingBadge;
  return (
    <BadgeFrame style={{backgroundColor: color}}>
      <Text style={[textStyles.badge, {flexShrink: 1, color: colors.surface}]}>
        {translate(text)}
      </Text>
    </BadgeFrame>
  );
}
