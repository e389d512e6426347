import Svg, {Path} from 'react-native-svg';
import {customColors} from '#/theme/theme';
import {getColouredArc} from '../getColouredArc';

/** The outer radius of the gauge. */
const CIRCULAR_PROGRESS_RADIUS = 95;
const STROKE_WIDTH = 20;
const RADIUS = CIRCULAR_PROGRESS_RADIUS - STROKE_WIDTH / 2;

/** Returns the coordinates of the point that is this many degrees from the left end of the half ring. */
function pointAt(degrees: number): string {
  const angle = (degrees * Math.PI) / 180;
  const x = CIRCULAR_PROGRESS_RADIUS - RADIUS * Math.cos(angle);
  const y = CIRCULAR_PROGRESS_RADIUS - RADIUS * Math.sin(angle);
  return `${x} ${y}`;
}

const drawArc = (degrees: number) => `M${pointAt(0)}A${RADIUS} ${RADIUS} 0 0 1 ${pointAt(degrees)}`;

type CircularProgressProps = {
  /** The available credit, on a scale from -49 (none) to 1 (all). */
  percent: number;
  progressColor?: string;
};

/** A half ring whose coloured part shows the available credit. Screen readers read the amounts instead. */
export function CircularProgress({
  percent,
  progressColor = customColors.tavuBlue,
}: CircularProgressProps) {
  return (
    <Svg aria-hidden height={CIRCULAR_PROGRESS_RADIUS} width={2 * CIRCULAR_PROGRESS_RADIUS}>
      <Path
        d={drawArc(180)}
        fill="none"
        stroke={customColors.tavuLightGray}
        strokeWidth={STROKE_WIDTH}
      />
      <Path
        d={drawArc(getColouredArc(percent))}
        fill="none"
        stroke={progressColor}
        strokeWidth={STROKE_WIDTH}
      />
    </Svg>
  );
}
