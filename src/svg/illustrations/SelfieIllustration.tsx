import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

export function SelfieIllustration({color = customColors.tavuBlue, ...size}: IllustrationProps) {
  return (
    <Illustration {...size}>
      <Circle cx="100" cy="80" r="40" fill={customColors.tavuYellow} />
      <Path
        d="M86 72v4M114 72v4"
        stroke={customColors.secondaryText}
        strokeWidth="8"
        strokeLinecap="round"
      />
      <Path
        d="M83 92c4 7 10 10 17 10s13-3 17-10"
        fill="none"
        stroke={customColors.secondaryText}
        strokeWidth="6"
        strokeLinecap="round"
      />
      <Path
        d="M44 50V38a14 14 0 0 1 14-14h12M130 24h12a14 14 0 0 1 14 14v12M156 110v12a14 14 0 0 1-14 14h-12M70 136H58a14 14 0 0 1-14-14v-12"
        fill="none"
        stroke={color}
        strokeWidth="9"
        strokeLinecap="round"
      />
    </Illustration>
  );
}
