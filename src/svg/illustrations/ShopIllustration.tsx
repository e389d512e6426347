/*
 * Draws a shop front with a window, a door and a striped awning.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The white roof stripes end at 61 to 87 and 113 to 139, where the white scallops hang. The
 * scallops start at 61, one unit above the roof's lower edge, to leave no seam, and the white ones
 * are painted last, over the small overlaps with the pink.
 */
export const ShopIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path d="M46 62h108v62a10 10 0 0 1-10 10H56a10 10 0 0 1-10-10z" fill={customColors.white} />
    <Path d="M46 62h108v22H46z" fill={customColors.fadedPrimary} />
    <Path d="M106 134v-34a8 8 0 0 1 8-8h16a8 8 0 0 1 8 8v34z" fill={customColors.tavuBlue} />
    <Circle cx="114" cy="115" r="3" fill={customColors.white} />
    <Rect x="60" y="92" width="34" height="24" rx="6" fill={customColors.tavuLightBlue} />
    <Path d="M56 26h88a6 6 0 0 1 5 4l15 32H36l15-32a6 6 0 0 1 5-4z" fill={customColors.tavuPink} />
    <Path d="M74 26h17l-4 36H61zM109 26h17l13 36h-26z" fill={customColors.white} />
    <Path
      d="M36 61h26v6a13 13 0 0 1-26 0zM87 61h26v6a13 13 0 0 1-26 0zM138 61h26v6a13 13 0 0 1-26 0z"
      fill={customColors.tavuPink}
    />
    <Path
      d="M61 61h26v6a13 13 0 0 1-26 0zM113 61h26v6a13 13 0 0 1-26 0z"
      fill={customColors.white}
    />
  </Illustration>
);
