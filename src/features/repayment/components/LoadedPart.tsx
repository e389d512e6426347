import type {ReactNode} from 'react';
import {useDispatch} from 'react-redux';
import {MissingPart} from '#/components/messages/MissingPart';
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
  const dispatch = useDispatch();
  return value ? (
    children(value)
  ) : (
    <MissingPart heights={heights} onRetry={() => dispatch(getPaymentPart(part))} record={part} />
  );
}
