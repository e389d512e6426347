import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

export function FriendsIllustration({color = customColors.tavuBlue, ...size}: IllustrationProps) {
  return (
    <Illustration {...size}>
      <Circle cx="68" cy="68" r="19" fill={customColors.tavuYellow} />
      <Path d="M32 130c2-24 15-37 36-37s34 13 36 37z" fill={color} />
      <Path
        d="M96 130c2-24 15-37 36-37s34 13 36 37z"
        fill={customColors.tavuPink}
        stroke={customColors.tavuLightBlue}
        strokeWidth="6"
      />
      <Circle cx="132" cy="68" r="19" fill={customColors.tavuYellow} />
      <Path d="M28 130h144v8H28z" fill={customColors.tavuLightBlue} />
      <Path
        d="M100 49C90 42 85 37 85 31a8 8 0 0 1 15-4 8 8 0 0 1 15 4c0 6-5 11-15 18z"
        fill={customColors.tavuPink}
      />
    </Illustration>
  );
}
