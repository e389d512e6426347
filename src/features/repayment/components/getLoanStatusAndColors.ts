import {readableBlue, readableColor} from '#/components/text/readableColor';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {customColors} from '#/theme/theme';

type Badge = {text: TranslationKey; backgroundColor: string; color: string};

const white = customColors.white;
const onBlue = {backgroundColor: readableBlue, color: white};
const onGray = {backgroundColor: readableColor(customColors.lightGray), color: white};

const refinanced: Badge = {
  text: 'repayment_loan_refinanced_status',
  backgroundColor: customColors.bannerBlue,
  color: readableBlue,
};
const processing: Badge = {text: 'repayment_loan_processing_status', ...onGray};
const overdue: Badge = {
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
  ['PAID', {text: 'repayment_loan_paid_status', ...onBlue}],
  ['PAUSED', {text: 'repayment_loan_paused_status', ...onGray}],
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
    (isRefinanced && refinanced) ||
    (isProcessing && processing) ||
    (isOverdue && overdue) ||
    badges.get(status);
  if (!badge) {
    return {label: status ?? '', ...onBlue};
  }
  const {text, ...colors} = badge;
  return {label: translate(text), ...colors};
}
