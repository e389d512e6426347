/*
 * Draws a smiling face inside the four corner brackets of a camera frame.
 */
import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The brackets are a single path with four separate parts, spanning 44 to 156 and 24 to 136. Their
 * middle is the face's centre, (100, 80).
 */
export const SelfieIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Circle cx="100" cy="80" r="40" fill={customColors.tavuYellow} />
    <Path d="M86 72v4M114 72v4" stroke={customColors.secondaryText} strokeWidth="8" />
    <Path
      d="M83 92c4 7 10 10 17 10s13-3 17-10"
      stroke={customColors.secondaryText}
      strokeWidth="6"
    />
    <Path
      d="M44 50V38a14 14 0 0 1 14-14h12M130 24h12a14 14 0 0 1 14 14v12M156 110v12a14 14 0 0 1-14 14h-12M70 136H58a14 14 0 0 1-14-14v-12"
      stroke={customColors.tavuBlue}
      strokeWidth="9"
    />
  </Illustration>
);
