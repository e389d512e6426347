/*
 * Paints a theme's gradient behind the children, with the colours and the direction taken from the
 * theme.
 */
import {LinearGradient} from 'expo-linear-gradient';
import type {PropsWithChildren} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {AppTheme} from '#/theme/theme';

type TavuLinearGreadientProps = PropsWithChildren<{
  theme: AppTheme;
  /** Swaps the x and y coordinates, so that a vertical gradient becomes horizontal. */
  inverted?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

export function TavuLinearGreadient({
  theme,
  inverted = false,
  style,
  children,
}: TavuLinearGreadientProps) {
  // When inverted, an end position of {x: 0, y: 1} becomes {x: 1, y: 0}.
  const turn = ({x, y}: {x: number; y: number}) => (inverted ? {x: y, y: x} : {x, y});
  // The gradient needs at least two colours. A list with a single colour repeats it, which gives a
  // plain area, and an empty list uses the theme's start colour twice.
  const [first = theme.colors.start, second = first, ...rest] = theme.gradientColors ?? [
    theme.colors.start,
    theme.colors.end,
  ];
  return (
    <LinearGradient
      colors={[first, second, ...rest]}
      start={turn(theme.startPosition)}
      end={turn(theme.endPosition)}
      style={style}
    >
      {children}
    </LinearGradient>
  );
}
