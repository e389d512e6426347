/*
 * Fixes the ListArrow icon to chevron-up and forwards `overrideStyle`.
 */
import {ListArrow, type ListArrowProps} from './ListArrow';

export function UpArrow(props: ListArrowProps) {
  return <ListArrow name="chevron-up" {...props} />;
}
