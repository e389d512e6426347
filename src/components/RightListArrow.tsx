/*
 * Fixes the ListArrow icon to chevron-right and forwards `overrideStyle`.
 */
import {ListArrow, type ListArrowProps} from './ListArrow';

export function RightListArrow(props: ListArrowProps) {
  return <ListArrow name="chevron-right" {...props} />;
}
