import type {ReactNode} from 'react';
import Svg, {type NumberProp, Path} from 'react-native-svg';
import {customColors} from '#/theme/theme';

export type IllustrationProps = {
  width?: NumberProp;
  height?: NumberProp;
  /** The leading colour, brand blue unless given. */
  color?: string;
};

type FrameProps = Pick<IllustrationProps, 'width' | 'height'> & {children: ReactNode};

/** The sheet of 200 by 160 that all illustrations are drawn on, with the soft shape behind them. */
export function Illustration({width = 200, height = 160, children}: FrameProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 200 160">
      <Path
        d="M98 14c30-7 58 2 73 25s14 52-3 74-46 33-78 32-59-13-69-37 0-42 18-58 34-30 59-36z"
        fill={customColors.tavuLightBlue}
      />
      {children}
    </Svg>
  );
}
