import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Svg, {G, Line, Text} from 'react-native-svg';
import type {CreditProjection} from '#/api/types/account';
import {readableColor} from '#/components/text/readableColor';
import {PriceFormatter} from '#/localisation/money';
import {customColors, fonts} from '#/theme/theme';
import type {ValueAxis} from '../valueAxis';

type Points = CreditProjection['graphValues'];

/** The area in which a chart draws its points, without the labels. */
export interface Plot {
  width: number;
  height: number;
  /** The width that each point takes up. */
  slotWidth: number;
  /** Returns the x coordinate of the point with this index. */
  xOf: (index: number) => number;
  yOf: (value: number) => number;
}

type ChartProps = {
  points: Points;
  axis: ValueAxis;
  /** Converts a point's label to the text below the point. By default, the text is the label itself. */
  labelOf?: (label: string) => string;
  children: (plot: Plot) => ReactNode;
};

const HEIGHT = 240;
const FONT_SIZE = 12;
const DIGIT_WIDTH = 7;
const GAP = 8;

function makePlot(width: number, {length}: Points, {heightOf}: ValueAxis): Plot {
  const height = HEIGHT - 2 * FONT_SIZE - GAP;
  const slotWidth = width / length;
  return {
    width,
    height,
    slotWidth,
    xOf: index => (index + 0.5) * slotWidth,
    yOf: value => (1 - heightOf(value)) * height,
  };
}

/**
 * Draws a chart's lines and labels. For screen readers, the chart is an image whose label lists every value.
 */
export function Chart({points, axis, labelOf = label => label, children}: ChartProps) {
  const [fullWidth, setFullWidth] = useState(0);
  const labels = axis.labels.map(PriceFormatter.formatWhole);
  const labelWidth = Math.max(...labels.map(({length}) => length)) * DIGIT_WIDTH;
  const plot = makePlot(fullWidth - labelWidth - 2 * GAP, points, axis);
  return (
    <View
      accessible
      aria-label={points
        .map(({label, value}) => `${label}: ${PriceFormatter.formatWhole(value)}`)
        .join(', ')}
      onLayout={({nativeEvent}) => setFullWidth(nativeEvent.layout.width)}
      role="img"
      style={styles.chart}
    >
      {plot.width > 0 && (
        <Svg height={HEIGHT} width={fullWidth}>
          <G x={labelWidth + GAP} y={FONT_SIZE / 2}>
            {axis.labels.map((value, index) => (
              <G key={value} y={plot.yOf(value)}>
                <Line stroke={GRID_COLOR} x2={plot.width} />
                <Text {...LABEL} textAnchor="end" x={-GAP} y={FONT_SIZE / 3}>
                  {labels[index]}
                </Text>
              </G>
            ))}
            {children(plot)}
            {points.map(({label}, index) => (
              <Text
                {...LABEL}
                key={plot.xOf(index)}
                textAnchor="middle"
                x={plot.xOf(index)}
                y={plot.height + GAP + FONT_SIZE}
              >
                {labelOf(label)}
              </Text>
            ))}
          </G>
        </Svg>
      )}
    </View>
  );
}

const GRID_COLOR = 'rgba(217, 217, 217, 0.6)';
const LABEL = {...fonts.regular, fontSize: FONT_SIZE, fill: readableColor(customColors.tavuGray)};

const styles = StyleSheet.create({chart: {height: HEIGHT}});
