/*
 * Draws a speech bubble holding four code boxes: three with a dot in them and a highlighted last
 * one with a cursor. The props for the size go on to the frame.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The boxes are 26 wide and start 32 apart, at 39, 71, 103 and 135, which leaves 13 units to the
 * bubble's edge on both sides.
 */
export function CodeIllustration({color = customColors.tavuBlue, ...size}: IllustrationProps) {
  // Dots and cursor sit on the box centres, such as 39 + 13 = 52; moving a box means moving its
  // mark too.
  return (
    <Illustration {...size}>
      <Path
        d="M42 34h116a16 16 0 0 1 16 16v46a16 16 0 0 1-16 16H84l-22 20v-20H42a16 16 0 0 1-16-16V50a16 16 0 0 1 16-16z"
        fill={color}
      />
      <Rect x="39" y="52" width="26" height="42" rx="7" fill={customColors.white} />
      <Rect x="71" y="52" width="26" height="42" rx="7" fill={customColors.white} />
      <Rect x="103" y="52" width="26" height="42" rx="7" fill={customColors.white} />
      <Rect x="135" y="52" width="26" height="42" rx="7" fill={customColors.citron} />
      <Path
        d="M52 73h.01M84 73h.01M116 73h.01"
        stroke={customColors.secondaryText}
        strokeWidth="11"
        strokeLinecap="round"
      />
      <Path
        d="M148 64v18"
        stroke={customColors.secondaryText}
        strokeWidth="4"
        strokeLinecap="round"
      />
      <Circle cx="140" cy="130" r="5" fill={customColors.tavuPink} />
      <Circle cx="60" cy="20" r="4" fill={customColors.tavuYellow} />
    </Illustration>
  );
}
