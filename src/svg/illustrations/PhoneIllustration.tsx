/*
 * Draws a phone with a field and a keypad on its screen, and a speech bubble over its upper right
 * part.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The screen is inset by 7 units on all sides: 52 + 7 = 59 and 76 - 14 = 62. The keys are nine
 * dots around the phone's middle at x = 90, and the bubble's three dots are centred on 135.
 */
export const PhoneIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Rect x="52" y="14" width="76" height="134" rx="15" fill={customColors.tavuBlue} />
    <Rect x="59" y="21" width="62" height="120" rx="9" fill={customColors.white} />
    <Rect x="68" y="60" width="44" height="13" rx="6.5" fill={customColors.tavuLightBlue} />
    <Path
      d="M76 90h.01M90 90h.01M104 90h.01M76 105h.01M90 105h.01M104 105h.01M76 120h.01M90 120h.01M104 120h.01"
      stroke={customColors.fadedPrimary}
      strokeWidth="9"
    />
    <Path
      d="M114 24h42a12 12 0 0 1 12 12v16a12 12 0 0 1-12 12h-30l-16 13V63a12 12 0 0 1-8-11V36a12 12 0 0 1 12-12z"
      fill={customColors.tavuPink}
    />
    <Path d="M122 44h.01M135 44h.01M148 44h.01" stroke={customColors.white} strokeWidth="7" />
    <Circle cx="34" cy="62" r="5" fill={customColors.tavuYellow} />
    <Circle cx="154" cy="110" r="5" fill={customColors.white} />
  </Illustration>
);
