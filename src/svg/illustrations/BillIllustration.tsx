/*
 * Draws a paper bill with a torn lower edge and a round tick badge over its right side.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The torn edge is eight steps of 10.5, which take it from 138 back to 54, the left side; a new
 * width needs new steps. The light circle under the badge leaves a rim of 5 units.
 */
export const BillIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path
      d="M64 28h64a10 10 0 0 1 10 10v92l-10.5-8-10.5 8-10.5-8-10.5 8-10.5-8-10.5 8-10.5-8-10.5 8V38a10 10 0 0 1 10-10z"
      fill={customColors.white}
    />
    <Rect x="68" y="42" width="30" height="9" rx="4.5" fill={customColors.tavuBlue} />
    <Path d="M71 66h50M71 81h50M71 96h26" stroke={customColors.fadedPrimary} strokeWidth="6" />
    <Circle cx="140" cy="102" r="27" fill={customColors.tavuLightBlue} />
    <Circle cx="140" cy="102" r="22" fill={customColors.tavuBlue} />
    <Path d="M130 103l7 7 14-15" stroke={customColors.white} strokeWidth="6" />
    <Sparkle x={160} y={44} />
    <Circle cx="34" cy="80" r="5" fill={customColors.tavuPink} />
  </Illustration>
);
