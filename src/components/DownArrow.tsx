/*
 * Fixes the ListArrow icon to chevron-down and forwards `overrideStyle`.
 */
import {ListArrow, type ListArrowProps} from './ListArrow';

export function DownArrow(props: ListArrowProps) {
  return <ListArrow name="chevron-down" {...props} />;
}
