import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

export function PhoneIllustration({color = customColors.tavuBlue, ...size}: IllustrationProps) {
  return (
    <Illustration {...size}>
      <Rect x="52" y="14" width="76" height="134" rx="15" fill={color} />
      <Rect x="59" y="21" width="62" height="120" rx="9" fill="#FFFFFF" />
      <Rect x="68" y="62" width="44" height="12" rx="6" fill={customColors.tavuLightBlue} />
      <Path
        d="M75 90h.01M90 90h.01M105 90h.01M75 105h.01M90 105h.01M105 105h.01M75 120h.01M90 120h.01M105 120h.01"
        stroke={customColors.fadedPrimary}
        strokeWidth="9"
        strokeLinecap="round"
      />
      <Path
        d="M116 24h38a12 12 0 0 1 12 12v16a12 12 0 0 1-12 12h-28l-14 11V36a12 12 0 0 1 4-12z"
        fill={customColors.tavuPink}
      />
      <Path
        d="M127 44h.01M139 44h.01M151 44h.01"
        stroke="#FFFFFF"
        strokeWidth="7"
        strokeLinecap="round"
      />
      <Circle cx="36" cy="56" r="5" fill={customColors.tavuYellow} />
      <Circle cx="150" cy="110" r="4" fill="#FFFFFF" />
    </Illustration>
  );
}
