import type {ReactNode} from 'react';
import {type DimensionValue, useWindowDimensions, View} from 'react-native';
import {spacing} from '#/theme/theme';

type GridItemProps = {
  children?: ReactNode;
  /** The item's share of the width of its row, such as "50%". */
  splits: DimensionValue;
  /** The minimum width of an item at the default font size. On a narrow screen, fewer items fit in a row. */
  leastWidth?: number;
};

/** Wide enough for a long word such as "Televisión". */
const DEFAULT_MIN_WIDTH = 70;

export function GridItem({children, splits, leastWidth = DEFAULT_MIN_WIDTH}: GridItemProps) {
  const {width, fontScale} = useWindowDimensions();
  const maxPerRow = Math.max(Math.floor(width / (leastWidth * fontScale)), 1);
  const share = Math.max(Number.parseFloat(String(splits)), Math.floor(10_000 / maxPerRow) / 100);
  return <View style={{flexBasis: `${share}%`, padding: spacing.spacingHalfx}}>{children}</View>;
}
