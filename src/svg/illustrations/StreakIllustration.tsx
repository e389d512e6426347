/*
 * Draws a large flame with a smaller yellow one inside it.
 */
import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The inner flame ends at 140 and the outer at 144, which leaves a pink edge below. The sparkle is
 * blue here instead of its default yellow.
 */
export const StreakIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path
      d="M104 16c4 26-10 38-24 54-4-5-6-11-7-18-15 15-25 32-25 48a52 44 0 0 0 104 0c0-36-18-66-48-84z"
      fill={customColors.tavuPink}
    />
    <Path
      d="M100 70c16 18 26 28 26 44a26 26 0 0 1-52 0c0-16 10-26 26-44z"
      fill={customColors.tavuYellow}
    />
    <Sparkle x={164} y={46} color={customColors.tavuBlue} />
    <Circle cx="36" cy="60" r="6" fill={customColors.tavuBlue} />
  </Illustration>
);
