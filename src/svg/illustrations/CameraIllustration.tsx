/*
 * Draws a camera from back to front: the hump, the body with its band, and then the lens.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The band must come before the lens, which covers its middle. The white circle of 34 under the
 * dark one of 25 leaves a rim of 9 units.
 */
export const CameraIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path d="M74 40l5-9a9 9 0 0 1 8-5h26a9 9 0 0 1 8 5l5 9z" fill={customColors.secondaryText} />
    <Rect x="34" y="40" width="132" height="92" rx="17" fill={customColors.tavuBlue} />
    <Rect x="34" y="62" width="132" height="10" fill={customColors.fadedPrimary} />
    <Circle cx="100" cy="87" r="34" fill={customColors.white} />
    <Circle cx="100" cy="87" r="25" fill={customColors.secondaryText} />
    <Path d="M86 87c0-8 6-14 14-14" stroke={customColors.white} strokeWidth="5" />
    <Circle cx="149" cy="51" r="5" fill={customColors.citron} />
    <Sparkle x={168} y={26} />
  </Illustration>
);
