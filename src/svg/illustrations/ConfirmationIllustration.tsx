/*
 * Draws a scalloped badge with a large white tick, and a few small ornaments around it.
 */
import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The edge is twelve arcs of radius 16 between points 50 units from the centre (100, 80). The
 * points are absolute, so moving the badge means recalculating them all, and the tick has to move
 * along.
 */
export const ConfirmationIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path
      d="M87.1 31.7A16 16 0 0 1 112.9 31.7A16 16 0 0 1 135.4 44.6A16 16 0 0 1 148.3 67.1A16 16 0 0 1 148.3 92.9A16 16 0 0 1 135.4 115.4A16 16 0 0 1 112.9 128.3A16 16 0 0 1 87.1 128.3A16 16 0 0 1 64.6 115.4A16 16 0 0 1 51.7 92.9A16 16 0 0 1 51.7 67.1A16 16 0 0 1 64.6 44.6A16 16 0 0 1 87.1 31.7z"
      fill={customColors.tavuBlue}
    />
    <Path d="M78 88l16 16 30-32" stroke={customColors.white} strokeWidth="11" />
    <Circle cx="32" cy="46" r="6" fill={customColors.tavuPink} />
    <Circle cx="172" cy="112" r="5" fill={customColors.tavuPink} />
    <Sparkle x={166} y={35} />
    <Circle cx="34" cy="126" r="5" fill={customColors.citron} />
  </Illustration>
);
