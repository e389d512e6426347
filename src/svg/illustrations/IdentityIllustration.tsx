/*
 * Draws an identity card with a portrait and text lines, and a tick badge over its lower right
 * corner.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The header's upper corners use the card's radius of 13, so that no white shows beside them. The
 * shoulders end at 110, exactly where the photo area does (64 + 46).
 */
export const IdentityIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Rect x="30" y="36" width="128" height="86" rx="13" fill={customColors.white} />
    <Path
      d="M43 36h102a13 13 0 0 1 13 13v5H30v-5a13 13 0 0 1 13-13z"
      fill={customColors.tavuBlue}
    />
    <Rect x="42" y="64" width="40" height="46" rx="8" fill={customColors.tavuLightBlue} />
    <Circle cx="62" cy="80" r="9" fill={customColors.tavuBlue} />
    <Path d="M46 110c1-11 7-17 16-17s15 6 16 17z" fill={customColors.tavuBlue} />
    <Path d="M96 72h46M96 87h34" stroke={customColors.fadedPrimary} strokeWidth="7" />
    <Circle cx="148" cy="114" r="24" fill={customColors.tavuLightBlue} />
    <Circle cx="148" cy="114" r="19" fill={customColors.citron} />
    <Path d="M139 115l6 6 12-13" stroke={customColors.secondaryText} strokeWidth="6" />
  </Illustration>
);
