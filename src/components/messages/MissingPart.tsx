import type {ReactNode} from 'react';
import type {CachedRecord} from '#/core/cachedRecords';
import {useFailure} from '#/core/useIsFetching';
import {getRowsHeight, PlaceholderRows} from './PlaceholderRows';
import {RetryNotice} from './RetryNotice';

type MissingPartProps = {
  /** The cached record that contains the part. */
  record: CachedRecord;
  /** The heights of the placeholder's rows. */
  heights: number[];
  onRetry: () => void;
  /** An illustration above the error. */
  children?: ReactNode;
};

/**
 * Replaces a part of a screen until its record has loaded: with a placeholder, or with the error and a retry
 * button. Both take the same space.
 */
export function MissingPart({record, heights, onRetry, children}: MissingPartProps) {
  const failure = useFailure(record);
  return failure ? (
    <RetryNotice {...failure} minHeight={getRowsHeight(heights)} onRetry={onRetry}>
      {children}
    </RetryNotice>
  ) : (
    heights.length > 0 && <PlaceholderRows heights={heights} />
  );
}
