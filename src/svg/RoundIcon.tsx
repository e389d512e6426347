import Svg, {Circle, Path} from 'react-native-svg';
import {type IconName, icons} from '#/svg/icons';
import {customColors} from '#/theme/theme';

type RoundIconProps = {name: IconName; size?: number; color?: string; iconColor?: string};

/** An icon on a filled disc: steps, states and marks of a list. */
export function RoundIcon({
  name,
  size = 24,
  color = customColors.tavuBlue,
  iconColor = customColors.white,
}: RoundIconProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="-8 -8 40 40">
      <Circle cx="12" cy="12" r="20" fill={color} />
      <Path
        d={icons[name]}
        fill="none"
        stroke={iconColor}
        strokeWidth="2.5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
