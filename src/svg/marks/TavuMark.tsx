import Svg, {Path} from 'react-native-svg';
import {customColors} from '#/theme/theme';

/** The first letter of Tavu, as on the launcher icon. */
export function TavuMark({size = 24}: {size?: number}) {
  return (
    <Svg aria-hidden width={(size * 32) / 42} height={size} viewBox="12 12 32 42">
      <Path
        d="M26 16v25q0 9 9 9h5M16 27h23"
        fill="none"
        stroke={customColors.white}
        strokeWidth="7"
        strokeLinecap="round"
      />
    </Svg>
  );
}
