import {useId} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native';
import Svg, {Defs, LinearGradient, Stop, Text as SvgText} from 'react-native-svg';
import {readGradient} from '#/theme/colorGradient';
import {customColors} from '#/theme/theme';

const gradientColors = readGradient(customColors.goldGradient);

type GradientTextProps = {
  children: string;
  /** The style of the text. It must contain a font family and a font size. */
  style: StyleProp<TextStyle>;
};

/** One line of text with a gold gradient, for dark backgrounds. */
export function GradientText({children, style}: GradientTextProps) {
  const id = useId();
  const {fontFamily, fontSize} = StyleSheet.flatten(style) ?? {};
  const centered = {dominantBaseline: 'central', alignmentBaseline: 'central'} as const;
  return (
    <View>
      {/* This invisible text reserves the space for the gradient text, and screen readers read it. */}
      <Text numberOfLines={1} style={[style, styles.spacer]}>
        {children}
      </Text>
      <Svg aria-hidden height="100%" style={StyleSheet.absoluteFill} width="100%">
        <Defs>
          <LinearGradient id={id} x1="0" x2="0" y1="1" y2="0">
            {gradientColors.map((color, index) => (
              <Stop key={color} offset={index / (gradientColors.length - 1)} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <SvgText
          {...centered}
          fill={`url(#${id})`}
          fontFamily={fontFamily}
          fontSize={fontSize}
          textAnchor="middle"
          x="50%"
          y="50%"
        >
          {children}
        </SvgText>
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({spacer: {opacity: 0}});
