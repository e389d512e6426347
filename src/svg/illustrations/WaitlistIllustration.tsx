import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps, Sparkle} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

export const WaitlistIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path
      d="M72 36h56v10c0 18-19 23-19 34s19 16 19 34v10H72v-10c0-18 19-23 19-34S72 64 72 46z"
      fill={customColors.white}
    />
    <Path d="M79 54h42c-4 10-15 15-17 25h-8c-2-10-13-15-17-25z" fill={customColors.tavuYellow} />
    <Path d="M79 121c0-13 10-20 21-20s21 7 21 20z" fill={customColors.tavuYellow} />
    <Rect x="62" y="25" width="76" height="14" rx="7" fill={customColors.tavuBlue} />
    <Rect x="62" y="121" width="76" height="14" rx="7" fill={customColors.tavuBlue} />
    <Sparkle x={156} y={54} color={customColors.tavuPink} />
    <Circle cx="42" cy="68" r="6" fill={customColors.tavuPink} />
    <Circle cx="150" cy="104" r="5" fill={customColors.white} />
  </Illustration>
);
