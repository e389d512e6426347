import {View} from 'react-native';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import type {ReferralRequests} from './useReferralRequests';

type MissingPartProps = ReferralRequests & {
  /** How high the parts are that belong here. They come without moving the contacts below. */
  heights: number[];
  /** Why a part is missing. */
  message?: string;
};

/** Shown above the contacts until we know what the programme offers. */
export const MissingPart = ({hasFailed, heights, isAsking, message, request}: MissingPartProps) =>
  hasFailed ? (
    <View style={{minHeight: heights.reduce((sum, height) => sum + spacing.spacing2x + height)}}>
      <RetryNotice
        isLoading={isAsking}
        message={message ?? translate('referral_screen_incomplete')}
        onRetry={request}
      />
    </View>
  ) : (
    <PlaceholderRows heights={heights} />
  );
