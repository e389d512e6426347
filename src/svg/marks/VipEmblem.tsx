import Svg, {Circle, Path} from 'react-native-svg';
import {customColors} from '#/theme/theme';

type VipEmblemProps = {size?: number; color?: string};

/** The emblem of VIP users: a crown, for the golden background of their badge. */
export function VipEmblem({size = 24, color = customColors.white}: VipEmblemProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path
        d="M4.25 9l4 3L12 6.500l3.75 5.5 4-3-1.5 7H5.750z"
        fill={color}
        stroke={color}
        strokeWidth="1.5"
        strokeLinejoin="round"
      />
      <Circle cx="12" cy="5" r="1.6" fill={color} />
      <Circle cx="3.6" cy="7.8" r="1.4" fill={color} />
      <Circle cx="20.4" cy="7.8" r="1.4" fill={color} />
    </Svg>
  );
}
