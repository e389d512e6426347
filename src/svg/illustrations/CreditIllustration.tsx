/*
 * Draws a gauge: three coloured bands in a half circle, with a needle that turns from a hub at the
 * bottom.
 */
import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The bands share the radius 58 and meet at (63, 73) and (137, 73). The top band is painted after
 * the side ones, so its inherited round caps cover both joints.
 */
export function CreditIllustration({color = customColors.tavuBlue, ...size}: IllustrationProps) {
  // The needle starts at the hub's centre, and the hub is painted later to hide that end.
  return (
    <Illustration {...size}>
      <Path
        d="M42 118a58 58 0 0 1 21-45"
        fill="none"
        stroke={customColors.tavuPink}
        strokeWidth="20"
        strokeLinecap="round"
      />
      <Path
        d="M137 73a58 58 0 0 1 21 45"
        fill="none"
        stroke={color}
        strokeWidth="20"
        strokeLinecap="round"
      />
      <Path
        d="M63 73a58 58 0 0 1 74 0"
        fill="none"
        stroke={customColors.tavuYellow}
        strokeWidth="20"
      />
      <Path
        d="M100 116l22-32"
        stroke={customColors.secondaryText}
        strokeWidth="9"
        strokeLinecap="round"
      />
      <Circle cx="100" cy="116" r="13" fill={customColors.secondaryText} />
      <Circle cx="100" cy="116" r="5" fill={customColors.white} />
      <Sparkle x={160} y={42} color={customColors.tavuPink} />
      <Circle cx="46" cy="46" r="5" fill={customColors.white} />
    </Illustration>
  );
}
