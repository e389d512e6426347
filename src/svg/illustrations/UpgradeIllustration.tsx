import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

export const UpgradeIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Rect x="62" y="14" width="76" height="134" rx="15" fill={customColors.tavuBlue} />
    <Rect x="69" y="21" width="62" height="120" rx="9" fill={customColors.white} />
    <Rect x="90" y="26" width="20" height="5" rx="2.5" fill={customColors.tavuBlue} />
    <Circle cx="100" cy="73" r="22" fill={customColors.citron} />
    <Path
      d="M100 84V63M90.5 71.500L100 62l9.5 9.5"
      stroke={customColors.secondaryText}
      strokeWidth="6"
    />
    <Rect x="80" y="110" width="40" height="8" rx="4" fill={customColors.tavuLightBlue} />
    <Rect x="80" y="110" width="27" height="8" rx="4" fill={customColors.tavuPink} />
    <Sparkle x={158} y={43} />
    <Circle cx="40" cy="60" r="5" fill={customColors.tavuPink} />
    <Circle cx="45" cy="112" r="4" fill={customColors.white} />
  </Illustration>
);
