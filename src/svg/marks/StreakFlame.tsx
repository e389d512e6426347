import Svg, {Path} from 'react-native-svg';
import {customColors} from '#/theme/theme';

export function StreakFlame({size = 24}: {size?: number}) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path
        d="M12.8 1.500c.7 4.3-1.6 6.7-4 9.3-.6-.8-1-1.8-1.1-3C5.2 10.2 3.5 13 3.5 15.500a8.5 7.5 0 0 0 17 0c0-6-2.9-10.9-7.7-14z"
        fill={customColors.tavuPink}
      />
      <Path
        d="M12 10.750c2.7 3 4.3 4.7 4.3 7.300a4.3 4.3 0 0 1-8.6 0c0-2.6 1.6-4.3 4.3-7.300z"
        fill={customColors.tavuYellow}
      />
    </Svg>
  );
}
