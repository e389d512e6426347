import Svg, {Path} from 'react-native-svg';
import {customColors} from '#/theme/theme';

type EvuzEmblemProps = {size?: number; color?: string};

/** The emblem of the subscription ZUZ Evuz: a gem, for the blue background of its badge. */
export function EvuzEmblem({size = 24, color = customColors.gold}: EvuzEmblemProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path
        d="M8 6h8l3.5 4.500L12 18.5 4.5 10.500z"
        fill={color}
        stroke={color}
        strokeWidth="1.5"
        strokeLinejoin="round"
      />
      <Path
        d="M5.5 10.500h13M9.5 10.500L12 17l2.5-6.500L12 6.500z"
        fill="none"
        stroke={customColors.white}
        strokeWidth="1"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
