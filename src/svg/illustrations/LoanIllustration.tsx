/*
 * Draws two banknotes, the rear one tilted, with a stack of three coins in front of them.
 */
import {Circle, G, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The group turns the rear note alone, 12 degrees anticlockwise. The coins are 16 high and placed
 * 16 apart, so they touch; the middle one is 4 units to the left and in another colour to keep
 * them distinct.
 */
export function LoanIllustration({color = customColors.tavuBlue, ...size}: IllustrationProps) {
  return (
    <Illustration {...size}>
      <G transform="rotate(-12 92 70)">
        <Rect x="32" y="34" width="122" height="66" rx="10" fill={customColors.fadedPrimary} />
      </G>
      <Rect x="30" y="46" width="122" height="66" rx="10" fill={color} />
      <Circle cx="91" cy="79" r="18" fill={customColors.white} />
      <Circle cx="91" cy="79" r="8" fill={customColors.citron} />
      <Path
        d="M47 79h.01M135 79h.01"
        stroke={customColors.white}
        strokeWidth="10"
        strokeLinecap="round"
      />
      <Rect x="120" y="92" width="52" height="16" rx="8" fill={customColors.tavuYellow} />
      <Rect x="116" y="108" width="52" height="16" rx="8" fill={customColors.gold} />
      <Rect x="120" y="124" width="52" height="16" rx="8" fill={customColors.tavuYellow} />
      <Circle cx="168" cy="52" r="6" fill={customColors.tavuPink} />
    </Illustration>
  );
}
