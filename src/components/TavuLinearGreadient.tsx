import {LinearGradient} from 'expo-linear-gradient';
import type {PropsWithChildren} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {AppTheme} from '#/theme/theme';

/** A theme may have more than the two colours from which and to which it goes. */
export type GradientTheme = AppTheme & {gradientColors?: string[] | null};

type TavuLinearGreadientProps = PropsWithChildren<{
  theme: GradientTheme;
  /** Exchanges x and y, so that a vertical gradient lies on its side. */
  inverted?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

export function TavuLinearGreadient({
  theme,
  inverted = false,
  style,
  children,
}: TavuLinearGreadientProps) {
  const turn = ({x, y}: {x: number; y: number}) => (inverted ? {x: y, y: x} : {x, y});
  const [first = theme.colors.start, second = first, ...others] = theme.gradientColors ?? [
    theme.colors.start,
    theme.colors.end,
  ];
  return (
    <LinearGradient
      colors={[first, second, ...others]}
      start={turn(theme.startPosition)}
      end={turn(theme.endPosition)}
      style={style}
    >
      {children}
    </LinearGradient>
  );
}
