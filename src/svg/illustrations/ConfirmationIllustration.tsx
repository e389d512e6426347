import {Circle, Path} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

export function ConfirmationIllustration({
  color = customColors.tavuBlue,
  ...size
}: IllustrationProps) {
  return (
    <Illustration {...size}>
      <Path
        d="M100 27l13 9 16-1 7 14 14 8-1 16 8 13-8 13-1 15-14 8-7 14-16-1-13 9-13-9-16 1-7-14-14-8-1-15-8-13 8-13 1-16 14-8 7-14 16 1z"
        fill={color}
        stroke={color}
        strokeWidth="8"
        strokeLinejoin="round"
      />
      <Path
        d="M78 88l16 16 30-32"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth="11"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx="32" cy="46" r="6" fill={customColors.tavuPink} />
      <Circle cx="172" cy="112" r="5" fill={customColors.tavuPink} />
      <Path
        d="M166 24c1.5 7 4 9.5 11 11-7 1.5-9.5 4-11 11-1.5-7-4-9.5-11-11 7-1.5 9.5-4 11-11z"
        fill={customColors.tavuYellow}
      />
      <Circle cx="34" cy="126" r="5" fill={customColors.citron} />
    </Illustration>
  );
}
