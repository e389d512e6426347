import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';
import Svg, {Circle} from 'react-native-svg';
import {darkenForWhiteText, readableBlue} from '#/components/text/readableColor';
import {customColors} from '#/theme/theme';

/** The colours of the gradient, from the top left to the bottom right, and of the rings on it. */
const designs = {
  blue: {colors: [readableBlue, '#0B2E8C'], ring: '#5CC0FF'},
  pink: {colors: [darkenForWhiteText(customColors.tavuPink), '#6E1650'], ring: '#FF9BE0'},
  black: {colors: ['#4A4D55', '#17181B'], ring: '#A0A4AE'},
} as const;

/**
 * Fills one of our own cards with a gradient and rings, on which white text is readable everywhere. The card
 * needs `overflow: 'hidden'`.
 */
export function CardBackground({design}: {design: keyof typeof designs}) {
  const {colors, ring} = designs[design];
  return (
    <LinearGradient
      colors={colors}
      end={{x: 1, y: 1}}
      start={{x: 0, y: 0}}
      style={StyleSheet.absoluteFill}
    >
      <Svg
        aria-hidden
        height="100%"
        preserveAspectRatio="xMaxYMin slice"
        viewBox="0 0 358 224"
        width="100%"
      >
        {[150, 100, 54].map(radius => (
          <Circle cx={300} cy={40} fill={ring} key={radius} opacity={0.13} r={radius} />
        ))}
      </Svg>
    </LinearGradient>
  );
}
