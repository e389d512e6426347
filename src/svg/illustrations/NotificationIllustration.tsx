/*
 * Draws a ringing bell with an unread badge at its upper right and a sound line on either side.
 */
import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The clapper is a half circle that starts at 122, two units below the bell's edge, so a thin gap
 * separates them. The white curve is a highlight on the bell.
 */
export const NotificationIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path d="M86 122a14 14 0 0 0 28 0z" fill={customColors.tavuBlue} />
    <Path
      d="M100 28c-22 0-36 16-36 38 0 22-4 33-13 42-4 4-2 12 5 12h88c7 0 9-8 5-12-9-9-13-20-13-42 0-22-14-38-36-38z"
      fill={customColors.tavuYellow}
    />
    <Circle cx="100" cy="26" r="7" fill={customColors.tavuYellow} />
    <Path d="M78 70c0-14 7-24 18-27" stroke={customColors.white} strokeWidth="6" />
    <Circle cx="133" cy="44" r="20" fill={customColors.tavuLightBlue} />
    <Circle cx="133" cy="44" r="15" fill={customColors.tavuPink} />
    <Path
      d="M44 44c-6 7-9 15-9 25M156 76c4 5 6 12 6 19"
      stroke={customColors.tavuBlue}
      strokeWidth="6"
    />
  </Illustration>
);
