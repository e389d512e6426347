import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

export const TrophyIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path
      d="M66 42H46v10a24 24 0 0 0 24 24M134 42h20v10a24 24 0 0 1-24 24"
      stroke={customColors.gold}
      strokeWidth="9"
      strokeLinejoin="miter"
    />
    <Path d="M64 26h72v34a36 36 0 0 1-72 0z" fill={customColors.tavuYellow} />
    <Path d="M92 92h16v22H92z" fill={customColors.gold} />
    <Rect x="68" y="112" width="64" height="24" rx="8" fill={customColors.tavuBlue} />
    <Path d="M100 42l5 11 12 1-9 8 3 12-11-6-11 6 3-12-9-8 12-1z" fill={customColors.white} />
    <Circle cx="34" cy="96" r="5" fill={customColors.tavuPink} />
    <Circle cx="168" cy="98" r="6" fill={customColors.tavuPink} />
  </Illustration>
);
