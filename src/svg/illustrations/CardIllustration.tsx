/*
 * Draws two overlapping payment cards, the rear one tilted, with a chip and contactless waves on
 * the front one.
 */
import {G, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The rotation turns the pink card 14 degrees anticlockwise about (100, 70). It applies to that
 * group alone, so the blue card painted over it stays level.
 */
export const CardIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <G transform="rotate(-14 100 70)">
      <Rect x="40" y="32" width="116" height="74" rx="12" fill={customColors.tavuPink} />
    </G>
    <Rect x="38" y="54" width="124" height="78" rx="12" fill={customColors.tavuBlue} />
    <Rect x="52" y="70" width="24" height="18" rx="5" fill={customColors.tavuYellow} />
    <Path
      d="M138 70c4 5 4 13 0 18M146 65c7 8 7 20 0 28"
      stroke={customColors.white}
      strokeWidth="4"
    />
    <Path d="M56 114h44M116 114h30" stroke={customColors.white} strokeWidth="7" />
    <Sparkle x={170} y={38} />
  </Illustration>
);
