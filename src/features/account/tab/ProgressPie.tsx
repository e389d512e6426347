import Svg, {Circle} from 'react-native-svg';
import {IconLines} from '#/svg/Icon';
import {colors, customColors} from '#/theme/theme';

const RADIUS = 15;
/** The pie is drawn as a ring. Its line is as wide as the pie's radius, so the ring has no hole. */
const RING_RADIUS = RADIUS / 2;
const RING_LENGTH = 2 * Math.PI * RING_RADIUS;

type ProgressPieProps = {
  /** The filled part of the pie, from 0 to 1. */
  progress: number;
  color: string;
};

/** A pie chart that fills clockwise from the top, and shows a check mark when it is full. */
export function ProgressPie({progress, color}: ProgressPieProps) {
  const center = {cx: RADIUS, cy: RADIUS};
  return (
    <Svg aria-hidden height={2 * RADIUS} width={2 * RADIUS}>
      <Circle {...center} fill={customColors.tavuLightGray} r={RADIUS} />
      {progress < 1 ? (
        <Circle
          {...center}
          fill="none"
          r={RING_RADIUS}
          stroke={color}
          strokeDasharray={[RING_LENGTH * Math.max(progress, 0), RING_LENGTH]}
          strokeWidth={RADIUS}
          transform={`rotate(-90 ${RADIUS} ${RADIUS})`}
        />
      ) : (
        <>
          <Circle {...center} fill={color} r={RADIUS} />
          <IconLines
            name="check"
            stroke={colors.surface}
            strokeWidth="2.5"
            transform="translate(7 7) scale(0.667)"
          />
        </>
      )}
    </Svg>
  );
}
