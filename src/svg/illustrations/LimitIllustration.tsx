/*
 * Draws a profile card in front of another card, with a round minus badge at its lower right
 * corner.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The white circle under the badge is 4 units wider than the pink one. It merges with the white
 * card and shows as a rim where the badge hangs over the edge. The minus bar is centred on the
 * badge at (150, 119).
 */
export const LimitIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Rect x="34" y="34" width="88" height="70" rx="13" fill={customColors.fadedPrimary} />
    <Rect x="52" y="48" width="100" height="76" rx="13" fill={customColors.white} />
    <Circle cx="79" cy="76" r="11" fill={customColors.tavuBlue} />
    <Path d="M61 108c1-11 8-17 18-17s17 6 18 17z" fill={customColors.tavuBlue} />
    <Rect x="107" y="68" width="33" height="7" rx="3.5" fill={customColors.tavuLightBlue} />
    <Rect x="107" y="82" width="22" height="7" rx="3.5" fill={customColors.tavuLightBlue} />
    <Circle cx="150" cy="119" r="21" fill={customColors.white} />
    <Circle cx="150" cy="119" r="17" fill={customColors.tavuPink} />
    <Rect x="140" y="116" width="20" height="6" rx="3" fill={customColors.white} />
    <Circle cx="148" cy="32" r="5" fill={customColors.tavuYellow} />
    <Circle cx="36" cy="120" r="4" fill={customColors.white} />
  </Illustration>
);
