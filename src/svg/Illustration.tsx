/*
 * Gives the illustrations a common canvas, background and line style. Children are painted after
 * the background shape, so they lie on top of it, and they inherit the round caps and the empty
 * fill unless they set their own.
 */
import type {ReactNode} from 'react';
import Svg, {type NumberProp, Path} from 'react-native-svg';
import {customColors} from '#/theme/theme';

export type IllustrationProps = {width?: NumberProp; height?: NumberProp};

type FrameProps = IllustrationProps & {children: ReactNode};

/** The frame of all illustrations, 200 by 160, with a light blue shape in the background. */
export function Illustration({width = 200, height = 160, children}: FrameProps) {
  return (
    <Svg
      aria-hidden
      width={width}
      height={height}
      viewBox="0 0 200 160"
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path
        d="M96 11c44-5 88 16 94 58s-30 76-86 80S14 132 10 90 50 16 96 11z"
        fill={customColors.tavuLightBlue}
      />
      {children}
    </Svg>
  );
}

type SparkleProps = {x: number; y: number; color?: string};

export function Sparkle({x, y, color = customColors.tavuYellow}: SparkleProps) {
  // A four-pointed star centred on x and y that reaches 11 units each way: for 160 and 44 the path
  // starts at the top tip (160, 33) and its right tip is at (171, 44).
  return (
    <Path
      d={`M${x} ${y - 11}c1.5 7 4 9.5 11 11-7 1.5-9.5 4-11 11-1.5-7-4-9.5-11-11 7-1.5 9.5-4 11-11z`}
      fill={color}
    />
  );
}
