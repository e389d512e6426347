import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {translate} from '#/localisation/i18n';
import type {ReferralRequests} from './useReferralRequests';

type MissingPartProps = ReferralRequests & {
  /** Why a part is missing. */
  message?: string;
};

/** Shown above the contacts until we know what the programme offers. */
export const MissingPart = ({hasFailed, isAsking, message, request}: MissingPartProps) =>
  hasFailed ? (
    <RetryNotice
      isLoading={isAsking}
      message={message ?? translate('referral_screen_incomplete')}
      onRetry={request}
    />
  ) : (
    <PlaceholderRows heights={[24, 40, 96]} />
  );
