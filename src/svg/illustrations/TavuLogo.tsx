import Svg, {Path} from 'react-native-svg';
import type {IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/** The name as lines: t, a, v, u. */
export function TavuLogo({
  width = 110,
  height = 44,
  color = customColors.tavuBlue,
}: IllustrationProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 220 88">
      <Path
        d="M22 12v46a16 16 0 0 0 16 16M8 32h30M100 53a21 21 0 1 1-42 0 21 21 0 0 1 42 0M100 32v42M120 32l19 42 19-42M178 32v25a17 17 0 0 0 34 0V32M212 32v42"
        fill="none"
        stroke={color}
        strokeWidth="14"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
