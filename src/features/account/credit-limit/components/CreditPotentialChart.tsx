import {useId} from 'react';
import {Defs, LinearGradient, Rect, Stop} from 'react-native-svg';
import type {CreditProjection} from '#/api/types/account';
import type {AppTheme} from '#/theme/theme';
import {makePotentialAxis} from '../valueAxis';
import {Chart} from './Chart';
import {CreditChartBaseStructure} from './CreditChartBaseStructure';

/** There are many bars, so only every fifth one has its number below it. */
const labelEveryFifth = (label: string) => (Number(label) % 5 === 0 ? label : '');

const BAR_WIDTH_SHARE = 0.23;

type CreditPotentialChartProps = {creditPotentialDetails: CreditProjection; appTheme: AppTheme};

/** A bar chart of how the credit limit could grow. */
export function CreditPotentialChart({
  creditPotentialDetails,
  appTheme,
}: CreditPotentialChartProps) {
  const gradientId = useId();
  const {graphValues} = creditPotentialDetails;
  return (
    <CreditChartBaseStructure appTheme={appTheme} projectionDetails={creditPotentialDetails}>
      {graphValues.length > 0 && (
        <Chart
          axis={makePotentialAxis(graphValues.map(({value}) => value))}
          labelOf={labelEveryFifth}
          points={graphValues}
        >
          {({slotWidth, xOf, yOf}) => (
            <>
              <Defs>
                <LinearGradient id={gradientId} x2="0" y2="1">
                  <Stop offset="0" stopColor={appTheme.colors.start} />
                  <Stop offset="1" stopColor={appTheme.colors.end} />
                </LinearGradient>
              </Defs>
              {graphValues.map(({value}, index) => (
                <Rect
                  fill={`url(#${gradientId})`}
                  height={yOf(0) - yOf(value)}
                  key={xOf(index)}
                  rx={4}
                  width={BAR_WIDTH_SHARE * slotWidth}
                  x={xOf(index) - (BAR_WIDTH_SHARE * slotWidth) / 2}
                  y={yOf(value)}
                />
              ))}
            </>
          )}
        </Chart>
      )}
    </CreditChartBaseStructure>
  );
}
