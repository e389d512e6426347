/*
 * Draws a folded map with a road and a location pin on it.
 */
import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The panels share their folds at x = 78 and x = 122, so both neighbours have to change together.
 * Butt caps make the road stop exactly at the map's sides, 40 and 160.
 */
export const LocationIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path d="M40 72l38-14v66l-38 14z" fill={customColors.white} />
    <Path d="M78 58l44 14v66l-44-14z" fill={customColors.citron} />
    <Path d="M122 72l38-14v66l-38 14z" fill={customColors.white} />
    <Path
      d="M40 116c20-2 22-14 38-12s26 20 44 16 24-12 38-14"
      stroke={customColors.fadedPrimary}
      strokeWidth="7"
      strokeLinecap="butt"
    />
    <Path
      d="M100 106c20-19 30-36 30-52a30 30 0 0 0-60 0c0 16 10 33 30 52z"
      fill={customColors.tavuBlue}
    />
    <Circle cx="100" cy="54" r="12" fill={customColors.white} />
    <Circle cx="46" cy="42" r="5" fill={customColors.tavuPink} />
    <Sparkle x={156} y={34} />
  </Illustration>
);
