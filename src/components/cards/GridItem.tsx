import type {ReactNode} from 'react';
import {type DimensionValue, useWindowDimensions, View} from 'react-native';
import {spacing} from '#/theme/theme';

type GridItemProps = {
  children?: ReactNode;
  /** The share of the row's width, such as "50%". */
  splits: DimensionValue;
  /** The minimum width at the default font size. A row has fewer items if the screen is too narrow for it. */
  leastWidth?: number;
};

/** Wide enough for a long word such as "Televisión". */
const DEFAULT_LEAST_WIDTH = 70;

export function GridItem({children, splits, leastWidth = DEFAULT_LEAST_WIDTH}: GridItemProps) {
  const {width, fontScale} = useWindowDimensions();
  const maxPerRow = Math.max(Math.floor(width / (leastWidth * fontScale)), 1);
  const share = Math.max(Number.parseFloat(String(splits)), Math.floor(10_000 / maxPerRow) / 100);
  return <View style={{flexBasis: `${share}%`, padding: spacing.spacingHalfx}}>{children}</View>;
}
