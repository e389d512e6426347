import Svg, {Circle, Path} from 'react-native-svg';

export function MastercardMark({size = 24}: {size?: number}) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Circle cx="8" cy="12" r="7" fill="#EB001B" />
      <Circle cx="16" cy="12" r="7" fill="#F79E1B" />
      <Path d="M12 6.250a7 7 0 0 1 0 11.500a7 7 0 0 1 0-11.500z" fill="#FF5F00" />
    </Svg>
  );
}
