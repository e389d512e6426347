/*
 * Draws a shield with a large white tick, and small ornaments beside it.
 */
import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The outline is symmetrical about x = 100, with sides at 54 and 146, so a change to one half
 * needs its mirror image.
 */
export const ShieldIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path
      d="M100 22c14 11 29 16 46 17v38c0 31-18 50-46 63-28-13-46-32-46-63V39c17-1 32-6 46-17z"
      fill={customColors.tavuBlue}
    />
    <Path d="M78 80l16 17 29-33" stroke={customColors.white} strokeWidth="11" />
    <Sparkle x={164} y={44} />
    <Circle cx="36" cy="62" r="6" fill={customColors.tavuPink} />
    <Circle cx="168" cy="106" r="5" fill={customColors.white} />
  </Illustration>
);
