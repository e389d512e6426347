import type {ReactNode} from 'react';
import {type DimensionValue, View} from 'react-native';
import {spacing} from '#/theme/theme';

type GridItemProps = {
  children?: ReactNode;
  /** The part of the row that the cell takes, such as "50%". */
  splits: DimensionValue;
};

export function GridItem({children, splits}: GridItemProps) {
  return <View style={{flexBasis: splits, padding: spacing.spacingHalfx}}>{children}</View>;
}
