import type {ReactNode} from 'react';
import {View} from 'react-native';
import {EmptyState, type EmptyStateProps} from '#/components/messages/EmptyState';
import {translate} from '#/localisation/i18n';
import {ErrorIllustration} from '#/svg/illustrations/ErrorIllustration';

type ListEndProps = {
  isLoading: boolean;
  /** Why the page that was asked for last is missing. */
  error: string | null;
  onRetry: () => void;
  isEmpty: boolean;
  /** What is said of a list without items. */
  emptyState: EmptyStateProps;
  /** Placeholders of the items that are on their way. */
  children: ReactNode;
};

/** Stands under the last item of a list that comes page by page. */
export function ListEnd({isLoading, error, onRetry, isEmpty, emptyState, children}: ListEndProps) {
  if (isLoading) {
    return children;
  }
  if (error) {
    return (
      <View role="alert">
        <EmptyState
          actionText={translate('ui_retry')}
          drawing={isEmpty ? <ErrorIllustration height={128} width={160} /> : null}
          onAction={onRetry}
          title={error}
        />
      </View>
    );
  }
  return (
    isEmpty && (
      <View role="alert">
        <EmptyState {...emptyState} />
      </View>
    )
  );
}
