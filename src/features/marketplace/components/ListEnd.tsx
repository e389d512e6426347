import type {ReactNode} from 'react';
import {EmptyState, type EmptyStateProps} from '#/components/messages/EmptyState';
import {translate} from '#/localisation/i18n';
import {ErrorIllustration} from '#/svg/illustrations/ErrorIllustration';

type ListEndProps = {
  isLoading: boolean;
  /** Why the last requested page of the list couldn't be fetched. */
  error: string | null;
  onRetry: () => void;
  isEmpty: boolean;
  /** Shown if the list has no items. */
  emptyState: EmptyStateProps;
  /** Placeholders for the items that are loading. */
  children: ReactNode;
};

/** Shown below the last item of a list that is loaded page by page. */
export function ListEnd({isLoading, error, onRetry, isEmpty, emptyState, children}: ListEndProps) {
  if (isLoading) {
    return children;
  }
  if (error) {
    return (
      <EmptyState
        actionText={translate('ui_retry')}
        drawing={isEmpty ? <ErrorIllustration height={128} width={160} /> : null}
        isAnnounced
        onAction={onRetry}
        title={error}
      />
    );
  }
  return isEmpty && <EmptyState {...emptyState} isAnnounced />;
}
