import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {translate} from '#/localisation/i18n';
import {GiftIllustration} from '#/svg/illustrations/GiftIllustration';
import {spacing} from '#/theme/theme';
import type {ReferralRequests} from './useReferralRequests';

type MissingPartProps = ReferralRequests & {
  /** The heights of the missing parts. The space is reserved, so that the contacts below don't shift. */
  heights: number[];
  /** The error message, if not the general one. */
  message?: string;
};

/** With less space, only the message is shown. */
const MIN_HEIGHT_WITH_DRAWING = 240;

/**
 * Stands in for parts of the programme: placeholders while they are loading, or an error with a retry button.
 */
export function MissingPart({
  hasFailed,
  heights,
  isRequesting,
  message,
  request,
}: MissingPartProps) {
  if (!hasFailed) {
    return <PlaceholderRows heights={heights} />;
  }
  const totalHeight = heights.reduce((sum, height) => sum + spacing.spacing2x + height);
  return (
    <RetryNotice
      isLoading={isRequesting}
      message={message ?? translate('referral_screen_incomplete')}
      minHeight={totalHeight}
      onRetry={request}
    >
      {totalHeight > MIN_HEIGHT_WITH_DRAWING && <GiftIllustration height={128} width={160} />}
    </RetryNotice>
  );
}
