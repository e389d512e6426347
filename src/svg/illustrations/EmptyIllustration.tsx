/*
 * Draws an open, empty box with its flaps spread and a sparkle above it.
 */
import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The dark inside goes first, then the two sides that meet at x = 100, then the flaps over them.
 * Left and right mirror each other: 54 on one side is 146 on the other.
 */
export const EmptyIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path d="M100 62l46 17-46 17-46-17z" fill={customColors.secondaryText} />
    <Path d="M54 79l46 17v46l-41-14a8 8 0 0 1-5-7.500z" fill={customColors.tavuBlue} />
    <Path d="M146 79l-46 17v46l41-14a8 8 0 0 0 5-7.500z" fill={customColors.fadedPrimary} />
    <Path d="M54 79L36 95l45 17 19-16zM146 79l18 16-45 17-19-16z" fill={customColors.white} />
    <Sparkle x={100} y={38} />
    <Circle cx="70" cy="48" r="5" fill={customColors.tavuPink} />
    <Circle cx="132" cy="50" r="5" stroke={customColors.tavuBlue} strokeWidth="4" />
  </Illustration>
);
