import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {translate} from '#/localisation/i18n';
import {GiftIllustration} from '#/svg/illustrations/GiftIllustration';
import {spacing} from '#/theme/theme';
import type {ReferralRequests} from './useReferralRequests';

type MissingPartProps = ReferralRequests & {
  /** How high the parts are that belong here. They come without moving the contacts below. */
  heights: number[];
  /** Why a part is missing. */
  message?: string;
};

/** With less room, there is only a message. */
const LEAST_ROOM_FOR_DRAWING = 240;

/** Shown above the contacts until we know what the programme offers. */
export function MissingPart({hasFailed, heights, isAsking, message, request}: MissingPartProps) {
  if (!hasFailed) {
    return <PlaceholderRows heights={heights} />;
  }
  const room = heights.reduce((sum, height) => sum + spacing.spacing2x + height);
  return (
    <RetryNotice
      isLoading={isAsking}
      message={message ?? translate('referral_screen_incomplete')}
      minHeight={room}
      onRetry={request}
    >
      {room > LEAST_ROOM_FOR_DRAWING && <GiftIllustration height={128} width={160} />}
    </RetryNotice>
  );
}
