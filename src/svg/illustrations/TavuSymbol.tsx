import Svg, {Path, Rect} from 'react-native-svg';
import type {IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

export function TavuSymbol({
  width = 48,
  height = 48,
  color = customColors.tavuBlue,
}: IllustrationProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 48 48">
      <Rect width="48" height="48" rx="12" fill={color} />
      <Path
        d="M21 10v18a8 8 0 0 0 8 8h3"
        fill="none"
        stroke={customColors.white}
        strokeWidth="6.5"
        strokeLinecap="round"
      />
      <Path d="M14 19h18" stroke={customColors.citron} strokeWidth="6.5" strokeLinecap="round" />
    </Svg>
  );
}
