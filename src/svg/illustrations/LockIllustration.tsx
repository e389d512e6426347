/*
 * Draws a closed padlock with a keyhole and small ornaments.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The shackle's legs reach down to 74, past the body's top at 68, and the body is painted later to
 * hide their ends.
 */
export const LockIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path d="M74 74V52a26 26 0 0 1 52 0v22" stroke={customColors.secondaryText} strokeWidth="13" />
    <Rect x="54" y="68" width="92" height="70" rx="16" fill={customColors.tavuBlue} />
    <Circle cx="100" cy="97" r="10" fill={customColors.white} />
    <Path d="M100 100v16" stroke={customColors.white} strokeWidth="9" />
    <Sparkle x={160} y={46} />
    <Circle cx="36" cy="62" r="6" fill={customColors.tavuPink} />
    <Circle cx="166" cy="108" r="5" fill={customColors.white} />
  </Illustration>
);
