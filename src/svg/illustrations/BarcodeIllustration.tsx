/*
 * Draws a white label with a barcode and a pink scan line across it, inside the shared
 * illustration frame.
 */
import {Path, Rect} from 'react-native-svg';
import {Illustration, type IllustrationProps} from '#/svg/Illustration';
import {customColors} from '#/theme/theme';

/**
 * Butt caps replace the frame's round ones so that the bars end square, at 76 and 114. The scan
 * line comes last, at their middle (95), and sticks out on both sides of the label.
 */
export const BarcodeIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Rect x="48" y="30" width="104" height="98" rx="13" fill={customColors.white} />
    <Rect x="60" y="42" width="42" height="9" rx="4.5" fill={customColors.tavuBlue} />
    <Rect x="60" y="57" width="66" height="7" rx="3.5" fill={customColors.tavuLightBlue} />
    <Path
      d="M63 76v38M86 76v38M110 76v38M137 76v38"
      stroke={customColors.secondaryText}
      strokeWidth="6"
      strokeLinecap="butt"
    />
    <Path
      d="M71 76v38M78 76v38M95 76v38M101 76v38M119 76v38M124.5 76v38M130 76v38"
      stroke={customColors.secondaryText}
      strokeWidth="3"
      strokeLinecap="butt"
    />
    <Path d="M32 95h136" stroke={customColors.tavuPink} strokeWidth="6" />
  </Illustration>
);
