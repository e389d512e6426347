/*
 * Draws a page with a folded corner and a magnifying glass over its lower right part.
 */
import {Circle, Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * The fold lies along the cut from (108, 26) to (136, 54) and must follow it if the page changes.
 * The handle comes before the lens, which hides its upper end. The lower text lines are short to
 * stay clear of the glass.
 */
export const DocumentIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Path
      d="M68 26h40l28 28v66a12 12 0 0 1-12 12H68a12 12 0 0 1-12-12V38a12 12 0 0 1 12-12z"
      fill={customColors.white}
    />
    <Path d="M108 26l28 28h-19a9 9 0 0 1-9-9z" fill={customColors.fadedPrimary} />
    <Rect x="68" y="42" width="28" height="9" rx="4.5" fill={customColors.tavuBlue} />
    <Path
      d="M71 68h46M71 82h28M71 96h20M71 110h20"
      stroke={customColors.tavuLightBlue}
      strokeWidth="7"
    />
    <Path d="M144 118l16 15" stroke={customColors.secondaryText} strokeWidth="12" />
    <Circle
      cx="128"
      cy="102"
      r="23"
      fill={customColors.citron}
      stroke={customColors.tavuBlue}
      strokeWidth="9"
    />
    <Circle cx="164" cy="60" r="5" fill={customColors.tavuPink} />
    <Circle cx="36" cy="72" r="5" fill={customColors.tavuYellow} />
  </Illustration>
);
