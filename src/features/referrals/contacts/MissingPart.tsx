import {useDispatch} from 'react-redux';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {RetryNotice} from '#/components/messages/RetryNotice';
import type {CachedRecord} from '#/core/cachedRecords';
import {useEffectWhen} from '#/core/useEffectWhen';
import {useFailure} from '#/core/useIsStale';
import {translate} from '#/localisation/i18n';
import {GiftIllustration} from '#/svg/illustrations/GiftIllustration';
import {spacing} from '#/theme/theme';
import {setErrorMessage} from '../actions';
import type {ReferralRequests} from './useReferralRequests';

type MissingPartProps = ReferralRequests & {
  /**
   * The heights of the parts that haven't loaded. Their space is reserved, so that the contacts below don't
   * shift.
   */
  heights: number[];
  /** The cached record that contains the parts, if there is one. */
  record?: CachedRecord;
  /** The error message. By default, a general one is shown. */
  message?: string;
};

/** If less space than this is reserved, an error is shown without its drawing. */
const MIN_HEIGHT_WITH_DRAWING = 240;

/**
 * Replaces the parts of the referral programme that haven't loaded: placeholders while they are loading, or
 * an error with a retry button.
 */
export function MissingPart({
  hasFailed,
  heights,
  isRequesting,
  message,
  record,
  request,
}: MissingPartProps) {
  const failure = useFailure(...(record ? [record] : []));
  const dispatch = useDispatch();
  // A toast shows the details, as for the other requests of this screen.
  useEffectWhen(isRequesting && failure, ({message: details}) =>
    dispatch(setErrorMessage(details)),
  );

  if (record ? !failure : !hasFailed) {
    return <PlaceholderRows heights={heights} />;
  }
  const totalHeight = heights.reduce((sum, height) => sum + spacing.spacing2x + height);
  return (
    <RetryNotice
      canRetry={failure?.canRetry}
      isLoading={isRequesting}
      message={message ?? translate('referral_screen_incomplete')}
      minHeight={totalHeight}
      onRetry={request}
    >
      {totalHeight > MIN_HEIGHT_WITH_DRAWING && <GiftIllustration height={128} width={160} />}
    </RetryNotice>
  );
}
