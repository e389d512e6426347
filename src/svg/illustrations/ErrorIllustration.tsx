/*
 * Draws a browser window with a sad face and a round badge with an exclamation mark at its corner.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The face is centred on x = 97, the middle of the window. Its mouth starts and ends at 110 but
 * rises to 101 in between, which turns it into a frown.
 */
export const ErrorIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Rect x="40" y="30" width="114" height="100" rx="14" fill={customColors.white} />
    <Path d="M54 30h86a14 14 0 0 1 14 14v8H40v-8a14 14 0 0 1 14-14z" fill={customColors.tavuBlue} />
    <Path d="M53 41h.01M64 41h.01M75 41h.01" stroke={customColors.white} strokeWidth="6" />
    <Path d="M81 79v4M113 79v4" stroke={customColors.secondaryText} strokeWidth="8" />
    <Path d="M82 110c4-6 9-9 15-9s11 3 15 9" stroke={customColors.secondaryText} strokeWidth="6" />
    <Circle cx="154" cy="120" r="21" fill={customColors.tavuLightBlue} />
    <Circle cx="154" cy="120" r="17" fill={customColors.tavuPink} />
    <Path d="M154 111v9M154 128h.01" stroke={customColors.white} strokeWidth="6" />
  </Illustration>
);
