/*
 * Draws a delivery van driving to the right, with a parcel-like label on its side and speed lines
 * behind it.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The cab starts at 118 and the blue box ends at 122, so the box, painted later, hides the cab's
 * rear edge. The wheels are centred on the common lower edge at 122 and come after both.
 */
export const DeliveryIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path
      d="M118 58h28a10 10 0 0 1 8 4l17 22a10 10 0 0 1 2 6v24a8 8 0 0 1-8 8h-47z"
      fill={customColors.tavuPink}
    />
    <Path d="M128 68h17l13 18h-30z" fill={customColors.white} />
    <Rect x="36" y="36" width="86" height="86" rx="11" fill={customColors.tavuBlue} />
    <Rect x="56" y="58" width="46" height="30" rx="6" fill={customColors.white} />
    <Rect x="56" y="65" width="46" height="7" fill={customColors.tavuYellow} />
    <Circle cx="66" cy="122" r="16" fill={customColors.secondaryText} />
    <Circle cx="66" cy="122" r="6" fill={customColors.white} />
    <Circle cx="144" cy="122" r="16" fill={customColors.secondaryText} />
    <Circle cx="144" cy="122" r="6" fill={customColors.white} />
    <Path d="M14 66h12M8 84h18M16 102h10" stroke={customColors.tavuBlue} strokeWidth="6" />
  </Illustration>
);
