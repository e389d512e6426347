/*
 * Draws a payment card with a clock over its lower right corner.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The clock is three stacked circles of radius 36, 30 and 22, which show as rims of 6 and 8 units
 * around the face. Both hands are one path that bends at (138, 105), just below the centre.
 */
export const CooldownIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Rect x="32" y="34" width="112" height="76" rx="13" fill={customColors.tavuBlue} />
    <Rect x="32" y="50" width="112" height="15" fill={customColors.secondaryText} />
    <Rect x="46" y="84" width="36" height="8" rx="4" fill={customColors.white} />
    <Circle cx="138" cy="104" r="36" fill={customColors.tavuLightBlue} />
    <Circle cx="138" cy="104" r="30" fill={customColors.tavuYellow} />
    <Circle cx="138" cy="104" r="22" fill={customColors.white} />
    <Path d="M138 92v13l8 6" stroke={customColors.secondaryText} strokeWidth="5" />
    <Circle cx="160" cy="40" r="6" fill={customColors.tavuPink} />
    <Circle cx="60" cy="130" r="5" fill={customColors.white} />
  </Illustration>
);
