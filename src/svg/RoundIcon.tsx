import Svg, {Circle} from 'react-native-svg';
import {IconLines, type IconName} from '#/svg/Icon';
import {customColors} from '#/theme/theme';

type RoundIconProps = {name: IconName; size?: number; color?: string; iconColor?: string};

/** An icon in a filled circle, for steps, states and list items. */
export function RoundIcon({
  name,
  size = 24,
  color = customColors.tavuBlue,
  iconColor = customColors.white,
}: RoundIconProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="-8 -8 40 40">
      <Circle cx="12" cy="12" r="20" fill={color} />
      <IconLines name={name} stroke={iconColor} strokeWidth="2.5" />
    </Svg>
  );
}
