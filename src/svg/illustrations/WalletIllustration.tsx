import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

export const WalletIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Rect x="48" y="26" width="96" height="60" rx="9" fill={customColors.tavuPink} />
    <Rect x="58" y="38" width="90" height="60" rx="9" fill={customColors.citron} />
    <Rect x="34" y="54" width="128" height="82" rx="15" fill={customColors.tavuBlue} />
    <Path d="M162 80h-28a15 15 0 0 0 0 30h28z" fill={customColors.fadedPrimary} />
    <Circle cx="136" cy="95" r="6" fill={customColors.white} />
    <Path d="M48 68h72" stroke={customColors.white} strokeWidth="4" strokeDasharray="7 9" />
    <Sparkle x={168} y={36} />
  </Illustration>
);
