import Svg, {Circle, Path} from 'react-native-svg';
import {customColors} from '#/theme/theme';

export function DollarTag({size, color}: {size: number; color: string}) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path
        d="M8.2 3.200a2.5 2.5 0 0 1 1.8-.75h9a2.5 2.5 0 0 1 2.5 2.500v9a2.5 2.5 0 0 1-.75 1.800l-5.3 5.300a2.5 2.5 0 0 1-3.55 0L2.9 12.050a2.5 2.5 0 0 1 0-3.550z"
        fill={color}
      />
      <Circle cx="18" cy="6" r="1.5" fill={customColors.white} />
      <Path
        d="M13.5 9.700c-.5-.9-1.3-1.3-2.3-1.3-1.3 0-2.2.6-2.2 1.65 0 2.35 4.5 1.05 4.5 3.4 0 1.05-.95 1.65-2.25 1.65-1.1 0-1.95-.45-2.35-1.250M11.25 7v1.400M11.25 15.100v1.4"
        fill="none"
        stroke={customColors.white}
        strokeWidth="1.7"
        strokeLinecap="round"
      />
    </Svg>
  );
}
