/*
 * Draws a phone held over a payment terminal, with contactless waves rising between them.
 */
import {G, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The rotation turns the phone 32 degrees clockwise about its own centre, (146, 74), so the shapes
 * in the group keep the plain coordinates of an upright phone. If the phone moves, that centre
 * must move too. The waves grow longer towards the top.
 */
export const TapToPayIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Rect x="28" y="60" width="68" height="76" rx="12" fill={customColors.secondaryText} />
    <Rect x="38" y="70" width="48" height="24" rx="5" fill={customColors.citron} />
    <Path
      d="M46 106h.01M62 106h.01M78 106h.01M46 121h.01M62 121h.01M78 121h.01"
      stroke={customColors.white}
      strokeWidth="8"
    />
    <G transform="rotate(32 146 74)">
      <Rect x="119" y="24" width="54" height="100" rx="12" fill={customColors.tavuBlue} />
      <Rect x="125" y="30" width="42" height="88" rx="7" fill={customColors.white} />
      <Rect x="131" y="52" width="30" height="20" rx="4" fill={customColors.tavuPink} />
      <Rect x="131" y="80" width="30" height="6" rx="3" fill={customColors.tavuLightBlue} />
    </G>
    <Path
      d="M69 48c6 0 11 3 14 7M74 34c9 0 17 4 22 11M80 20c11 1 21 6 28 14"
      stroke={customColors.tavuBlue}
      strokeWidth="6"
    />
  </Illustration>
);
