import Svg, {Path, Rect} from 'react-native-svg';
import {customColors} from '#/theme/theme';

type PresentProps = {
  size?: number;
  /** True if the user hasn't won the present yet. It is then grey. */
  isUpcoming?: boolean;
};

export function Present({size = 24, isUpcoming = false}: PresentProps) {
  const box = isUpcoming ? customColors.lightGray : customColors.tavuBlue;
  const lid = isUpcoming ? customColors.tavuGray : customColors.fadedPrimary;
  const ribbon = isUpcoming ? customColors.white : customColors.tavuPink;
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path
        d="M12 7.250C9.5 7.25 6.75 6.5 6.75 4.300c0-1.3 1-2.05 2.05-2.05 1.8 0 3.2 2.3 3.2 5 0-2.7 1.4-5 3.2-5 1.05 0 2.05.75 2.05 2.05 0 2.2-2.75 2.95-5.25 2.950z"
        fill="none"
        stroke={isUpcoming ? customColors.tavuGray : customColors.tavuPink}
        strokeWidth="1.75"
        strokeLinejoin="round"
      />
      <Path d="M4 11h16v8.750a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2z" fill={box} />
      <Rect x="2.5" y="7" width="19" height="5" rx="1.5" fill={lid} />
      <Path d="M10.25 7h3.500v14.750h-3.500z" fill={ribbon} />
    </Svg>
  );
}
