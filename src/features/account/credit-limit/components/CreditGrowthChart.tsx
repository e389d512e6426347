import {Path} from 'react-native-svg';
import type {CreditProjection} from '#/api/types/account';
import type {AppTheme} from '#/theme/theme';
import {makeGrowthAxis} from '../valueAxis';
import {Chart, type Plot} from './Chart';
import {CreditChartBaseStructure} from './CreditChartBaseStructure';

/**
 * Returns the SVG path of a smooth curve through the values, or of a straight line if there is only one
 * value.
 */
function drawCurve(values: number[], {width, slotWidth, xOf, yOf}: Plot): string {
  const [first = 0, ...otherValues] = values;
  if (otherValues.length === 0) {
    return `M0 ${yOf(first)}H${width}`;
  }
  const parts = otherValues.map((value, index) => {
    const middle = xOf(index) + slotWidth / 2;
    const [from, to] = [yOf(values[index] ?? value), yOf(value)];
    return `C${middle} ${from} ${middle} ${to} ${xOf(index + 1)} ${to}`;
  });
  return `M${xOf(0)} ${yOf(first)}${parts.join('')}`;
}

type CreditGrowthChartProps = {creditGrowthDetails: CreditProjection; appTheme: AppTheme};

export function CreditGrowthChart({creditGrowthDetails, appTheme}: CreditGrowthChartProps) {
  const {graphValues} = creditGrowthDetails;
  const values = graphValues.map(({value}) => value);
  return (
    <CreditChartBaseStructure appTheme={appTheme} projectionDetails={creditGrowthDetails}>
      {values.length > 0 && (
        <Chart axis={makeGrowthAxis(values)} points={graphValues}>
          {plot => (
            <Path
              d={drawCurve(values, plot)}
              fill="none"
              stroke={appTheme.colors.start}
              strokeLinecap="round"
              strokeWidth={3}
            />
          )}
        </Chart>
      )}
    </CreditChartBaseStructure>
  );
}
