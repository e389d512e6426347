import type {ReactNode} from 'react';
import {useDispatch} from 'react-redux';
import {getRowsHeight, PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {useFailure} from '#/core/useIsStale';
import {getPaymentPart, type PaymentPart} from '#/credit/actions';

type LoadedPartProps<Value> = {
  part: PaymentPart;
  value: Value | null;
  /** The heights of the placeholder's rows. */
  heights: number[];
  children: (value: Value) => ReactNode;
};

/**
 * Renders a section of the payments tab once its data has loaded. Until then, shows a placeholder, or the
 * error with a retry.
 */
export function LoadedPart<Value>({part, value, heights, children}: LoadedPartProps<Value>) {
  const failure = useFailure(part);
  const dispatch = useDispatch();
  if (value) {
    return children(value);
  }
  return failure ? (
    <RetryNotice
      {...failure}
      minHeight={getRowsHeight(heights)}
      onRetry={() => dispatch(getPaymentPart(part))}
    />
  ) : (
    heights.length > 0 && <PlaceholderRows heights={heights} />
  );
}
