import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

export function EmptyIllustration({color = customColors.tavuBlue, ...size}: IllustrationProps) {
  return (
    <Illustration {...size}>
      <Path d="M100 66l44 14-44 16-44-16z" fill={customColors.secondaryText} opacity="0.8" />
      <Path d="M56 80l44 16v42l-38-13a9 9 0 0 1-6-8z" fill={color} />
      <Path d="M144 80l-44 16v42l38-13a9 9 0 0 0 6-8z" fill={customColors.fadedPrimary} />
      <Path d="M56 80l-16 16 42 16 18-16z" fill="#FFFFFF" />
      <Path d="M144 80l16 16-42 16-18-16z" fill="#FFFFFF" />
      <Path
        d="M98 74c-14-10-4-22 6-18s2 16-8 8 4-30 22-30"
        fill="none"
        stroke={color}
        strokeWidth="4"
        strokeLinecap="round"
        strokeDasharray="1 9"
      />
      <Path
        d="M134 22c1.5 7 4 9.5 11 11-7 1.5-9.5 4-11 11-1.5-7-4-9.5-11-11 7-1.5 9.5-4 11-11z"
        fill={customColors.tavuYellow}
      />
      <Circle cx="60" cy="46" r="5" fill={customColors.tavuPink} />
    </Illustration>
  );
}
