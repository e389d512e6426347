/*
 * Draws small fixed-size markers for tabs. They take no props, and their viewBoxes match their
 * pixel sizes, so one unit is one pixel. The white outline sets a marker off from what lies under
 * it.
 */
import Svg, {Circle, Path} from 'react-native-svg';
import {customColors} from '#/theme/theme';

/** Marks a tab that has something new, such as an offer or a due payment. */
export function TabMarker() {
  // Half of the stroke falls outside the radius, so the circle reaches 5.5 + 1 = 6.5 and still
  // fits the 7 units from centre to edge.
  return (
    <Svg aria-hidden width={14} height={14} viewBox="0 0 14 14">
      <Circle
        cx="7"
        cy="7"
        r="5.5"
        fill={customColors.tavuPink}
        stroke={customColors.white}
        strokeWidth="2"
      />
    </Svg>
  );
}

export function OverdueMarker() {
  // The line of length .01 shows as a round dot because of its round caps; it is the point of the
  // exclamation mark.
  return (
    <Svg aria-hidden width={14} height={14} viewBox="0 0 14 14">
      <Circle
        cx="7"
        cy="7"
        r="6"
        fill={customColors.alert}
        stroke={customColors.white}
        strokeWidth="1.5"
      />
      <Path
        d="M7 4.250v3M7 9.500h.01"
        stroke={customColors.white}
        strokeWidth="1.6"
        strokeLinecap="round"
      />
    </Svg>
  );
}

/**
 * Shared by both layers of the flame below, which must have the same shape.
 */
const FLAME =
  'M7.25 1.500c.4 2.3-.9 3.7-2.2 5-.4-.4-.6-.9-.7-1.400C2.9 6.3 2 8 2 9.900a5 4.6 0 0 0 10 0c0-3.6-1.75-6.6-4.75-8.400z';

export function StreakMarker() {
  // The stroke of the first flame covers one unit inside its edge and one outside. The second
  // flame, without a stroke, paints over the inner half and leaves a thin white rim.
  return (
    <Svg aria-hidden width={14} height={16} viewBox="0 0 14 16">
      <Path
        d={FLAME}
        fill={customColors.tavuPink}
        stroke={customColors.white}
        strokeWidth="2"
        strokeLinejoin="round"
      />
      <Path d={FLAME} fill={customColors.tavuPink} />
      <Path
        d="M7 7.750c1.5 1.6 2.3 2.5 2.3 3.900a2.3 2.3 0 0 1-4.6 0c0-1.4.8-2.3 2.3-3.900z"
        fill={customColors.tavuYellow}
      />
    </Svg>
  );
}
