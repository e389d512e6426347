import type {ReactNode} from 'react';
import {type DimensionValue, useWindowDimensions, View} from 'react-native';
import {spacing} from '#/theme/theme';

type GridItemProps = {
  children?: ReactNode;
  /** The part of the row that the cell takes, such as "50%". */
  splits: DimensionValue;
  /** What it needs with letters of the usual size. On a narrow phone fewer cells make a row. */
  leastWidth?: number;
};

/** Room for a long word, such as "Televisión". */
const LEAST_WIDTH = 70;

export function GridItem({children, splits, leastWidth = LEAST_WIDTH}: GridItemProps) {
  const {width, fontScale} = useWindowDimensions();
  const mostInRow = Math.max(Math.floor(width / (leastWidth * fontScale)), 1);
  const share = Math.max(Number.parseFloat(String(splits)), Math.floor(10_000 / mostInRow) / 100);
  return <View style={{flexBasis: `${share}%`, padding: spacing.spacingHalfx}}>{children}</View>;
}
