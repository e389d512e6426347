import {readableBlue, readableColor} from '#/components/text/readableColor';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {customColors} from '#/theme/theme';

type Badge = {text: TranslationKey; backgroundColor: string; color: string};

const white = customColors.white;
const blueColors = {backgroundColor: readableBlue, color: white};
const grayColors = {backgroundColor: readableColor(customColors.lightGray), color: white};

const refinancedBadge: Badge = {
  text: 'repayment_loan_refinanced_status',
  backgroundColor: customColors.bannerBlue,
  color: readableBlue,
};
const processingBadge: Badge = {text: 'repayment_loan_processing_status', ...grayColors};
const overdueBadge: Badge = {
  text: 'repayment_loan_overdue_status',
  backgroundColor: readableColor(customColors.alert),
  color: white,
};

const badges = new Map<unknown, Badge>([
  [
    'ACTIVE',
    {
      text: 'repayment_loan_active_status',
      backgroundColor: customColors.tavuGreen,
      color: readableBlue,
    },
  ],
  ['PAID', {text: 'repayment_loan_paid_status', ...blueColors}],
  ['PAUSED', {text: 'repayment_loan_paused_status', ...grayColors}],
]);

/**
 * Returns the text and the colours of a loan's badge. An unknown status is shown as the back end sends it.
 */
export function getLoanStatusAndColors(
  status: string | null | undefined,
  isOverdue: boolean,
  isProcessing: boolean,
  isRefinanced: boolean,
) {
  const badge =
    (isRefinanced && refinancedBadge) ||
    (isProcessing && processingBadge) ||
    (isOverdue && overdueBadge) ||
    badges.get(status);
  if (!badge) {
    return {label: status ?? '', ...blueColors};
  }
  const {text, ...colors} = badge;
  return {label: translate(text), ...colors};
}
