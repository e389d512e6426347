/*
 * Draws two people side by side with a heart between their heads.
 */
import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The right figure is the left one moved by 64. The light blue line follows its left shoulder and
 * is half covered by the pink body; the other half looks like a gap between the two.
 */
export const FriendsIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Circle cx="68" cy="68" r="19" fill={customColors.tavuYellow} />
    <Path d="M32 132c2-25 15-39 36-39s34 14 36 39z" fill={customColors.tavuBlue} />
    <Path
      d="M95 140l1-8c2-25 15-39 36-39"
      stroke={customColors.tavuLightBlue}
      strokeWidth="12"
      strokeLinejoin="miter"
      strokeLinecap="butt"
    />
    <Path d="M96 132c2-25 15-39 36-39s34 14 36 39z" fill={customColors.tavuPink} />
    <Circle cx="132" cy="68" r="19" fill={customColors.tavuYellow} />
    <Path
      d="M100 49C90 42 85 37 85 31a8 8 0 0 1 15-4 8 8 0 0 1 15 4c0 6-5 11-15 18z"
      fill={customColors.tavuPink}
    />
  </Illustration>
);
