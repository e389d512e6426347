/*
 * Draws a wrapped gift with a bow, and small ornaments around it.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The ribbon is painted over the box and the lid and runs from the lid's top at 56 to the box's
 * bottom at 138. The bow is a stroke without a fill, so its loops stay open.
 */
export const GiftIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path d="M52 78h96v50a10 10 0 0 1-10 10H62a10 10 0 0 1-10-10z" fill={customColors.tavuBlue} />
    <Rect x="44" y="56" width="112" height="28" rx="8" fill={customColors.fadedPrimary} />
    <Path d="M90 56h20v82H90z" fill={customColors.tavuPink} />
    <Path
      d="M100 54C84 54 70 48 70 36c0-8 6-13 13-13 11 0 17 14 17 31 0-17 6-31 17-31 7 0 13 5 13 13 0 12-14 18-30 18z"
      stroke={customColors.tavuPink}
      strokeWidth="9"
    />
    <Sparkle x={160} y={36} />
    <Circle cx="42" cy="36" r="5" fill={customColors.tavuBlue} />
    <Circle cx="30" cy="104" r="5" fill={customColors.tavuYellow} />
    <Circle cx="170" cy="106" r="5" fill={customColors.white} />
  </Illustration>
);
