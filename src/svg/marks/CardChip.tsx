import Svg, {Path, Rect} from 'react-native-svg';

/** The chip of a plastic card, with its contacts. */
export const CardChip = () => (
  <Svg
    aria-hidden
    fill="none"
    height={32}
    stroke="#8A6A1C"
    strokeWidth={1.2}
    viewBox="0 0 42 32"
    width={42}
  >
    <Rect fill="#E9C66B" height={30} rx={6} width={40} x={1} y={1} />
    <Path d="M1 11h12M1 21h12M29 11h12M29 21h12M13 1v30M29 1v30M13 16h16" />
  </Svg>
);
