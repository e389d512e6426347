import Svg, {Path} from 'react-native-svg';

export function VisaMark({size = 24}: {size?: number}) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path
        d="M1.500 8.500h2.500l1 5 2.200-5h2.300l-3.700 7.500H3.200zM10 8.500h2.200l-1.400 7.500H8.600zM19.800 8.500h2l1.700 7.500h-2.100l-.2-1.100h-2.600l-.6 1.100h-2.200zM20.300 11l-.9 2.300h1.400z"
        fill="#1A1F71"
        fillRule="evenodd"
      />
      <Path
        d="M17.300 9.700c-.7-.3-1.300-.4-1.900-.4-.9 0-1.500.4-1.500 1 0 1.300 2.800 1.100 2.800 2.900 0 1.200-1 2-2.500 2-.7 0-1.400-.1-2-.4"
        fill="none"
        stroke="#1A1F71"
        strokeWidth="1.700"
      />
    </Svg>
  );
}
