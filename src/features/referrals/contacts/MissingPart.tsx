import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {translate} from '#/localisation/i18n';
import type {ReferralRequests} from './useReferralRequests';

/** Shown above the contacts until we know what the programme offers. */
export const MissingPart = ({hasFailed, request}: ReferralRequests) =>
  hasFailed ? (
    <RetryNotice
      isLoading={false}
      message={translate('referral_screen_incomplete')}
      onRetry={request}
    />
  ) : (
    <PlaceholderRows heights={[24, 40, 96]} />
  );
