import Svg, {Path} from 'react-native-svg';
import {customColors} from '#/theme/theme';

/** Two arrows, for payments by SPEI, Mexico's system for bank transfers. */
export function SpeiMark({size = 24}: {size?: number}) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path
        d="M4.500 9h14M14.500 4.750L18.750 9M19.500 15h-14M9.500 19.250L5.250 15"
        fill="none"
        stroke={customColors.white}
        strokeWidth="2.750"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
