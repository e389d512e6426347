/*
 * Draws a calendar page with day dots and a round yellow badge over its lower right corner.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The days are .01 long lines that the inherited round caps turn into dots 12 wide. The lower two
 * rows stop after two dots because the badge covers the rest. The white ring has no fill, so the
 * yellow shows through.
 */
export const CalendarIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Rect x="40" y="32" width="112" height="102" rx="14" fill={customColors.white} />
    <Path
      d="M54 32h84a14 14 0 0 1 14 14v16H40V46a14 14 0 0 1 14-14z"
      fill={customColors.tavuBlue}
    />
    <Path d="M68 24v18M124 24v18" stroke={customColors.secondaryText} strokeWidth="8" />
    <Path
      d="M61 80h.01M84 80h.01M108 80h.01M131 80h.01M61 98h.01M84 98h.01M61 116h.01M84 116h.01"
      stroke={customColors.tavuLightBlue}
      strokeWidth="12"
    />
    <Circle cx="132" cy="112" r="29" fill={customColors.tavuLightBlue} />
    <Circle cx="132" cy="112" r="24" fill={customColors.tavuYellow} />
    <Circle cx="132" cy="112" r="15" stroke={customColors.white} strokeWidth="5" />
    <Circle cx="172" cy="60" r="5" fill={customColors.tavuPink} />
  </Illustration>
);
