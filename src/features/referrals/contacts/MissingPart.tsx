import {useSelector} from 'react-redux';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {RetryNotice} from '#/components/messages/RetryNotice';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import type {ReferralRequests} from './useReferralRequests';

type MissingPartProps = ReferralRequests & {
  /** Why a part is missing. */
  message?: string;
};

/** Shown above the contacts until we know what the programme offers. */
export function MissingPart({hasFailed, message, request}: MissingPartProps) {
  const isLoading = useSelector(({referral}: RootState) => referral.isAwaitingNetworkRequest);
  return hasFailed ? (
    <RetryNotice
      isLoading={isLoading}
      message={message ?? translate('referral_screen_incomplete')}
      onRetry={request}
    />
  ) : (
    <PlaceholderRows heights={[24, 40, 96]} />
  );
}
