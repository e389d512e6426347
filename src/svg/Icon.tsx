/*
 * Draws a named icon as a single outlined path. Icon supplies the SVG canvas and the default look,
 * and IconLines finds the path data by name.
 */
import Svg, {Path, type PathProps} from 'react-native-svg';
import {type IconName, icons} from '#/svg/icons';
import {customColors} from '#/theme/theme';

export type {IconName} from '#/svg/icons';

/** The lines of an icon, to draw it inside another SVG. */
export const IconLines = ({name, ...look}: {name: IconName} & Omit<PathProps, 'd'>) => (
  <Path d={icons[name]} fill="none" strokeLinecap="round" strokeLinejoin="round" {...look} />
);

type IconProps = {
  name: IconName;
  size?: number;
  color?: string;
  strokeWidth?: number;
};

export function Icon({
  name,
  size = 24,
  color = customColors.secondaryText,
  strokeWidth = 1.75,
}: IconProps) {
  // Without flexShrink 0 a crowded row could squeeze the icon; touches pass through it to the view
  // behind.
  return (
    <Svg
      aria-hidden
      width={size}
      height={size}
      viewBox="0 0 24 24"
      style={{flexShrink: 0, pointerEvents: 'none'}}
    >
      <IconLines name={name} stroke={color} strokeWidth={strokeWidth} />
    </Svg>
  );
}
