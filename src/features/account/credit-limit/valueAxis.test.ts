import {PriceFormatter} from '#/localisation/money';
import {makeGrowthAxis, makePotentialAxis, type ValueAxis} from './valueAxis';

const describeAxis = ({labels, heightOf}: ValueAxis, values: number[]) => ({
  labels: labels.map(PriceFormatter.formatWhole).join(' '),
  heights: values.map(heightOf),
});

test.each([
  ['some values', [120, 133], '$120 $123 $125 $128 $130 $133 $135', [0, 13 / 15]],
  ['a round largest value', [105, 135], '$105 $110 $115 $120 $125 $130 $135', [0, 1]],
  ['equal values', [900, 900], '$900', [0.5, 0.5]],
  ['zeros', [0, 0], '$0', [0.5, 0.5]],
])('the axis of a line chart covers %s', (_, values, labels, heights) => {
  expect(describeAxis(makeGrowthAxis(values), values)).toEqual({labels, heights});
});

test.each([
  ['some values', [50, 200], '$0 $40 $80 $120 $160 $200', [0.25, 1]],
  ['a single value', [10], '$0 $2 $4 $6 $8 $10', [1]],
  ['zeros', [0, 0], '$0', [0.5, 0.5]],
])('the axis of a bar chart covers %s', (_, values, labels, heights) => {
  expect(describeAxis(makePotentialAxis(values), values)).toEqual({labels, heights});
});
