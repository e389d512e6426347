import {getColouredArc} from './getColouredArc';

test.each([
  ['0%', 0, 180],
  ['50%', 0.5, 90],
  ['100%', 1, 0],
  ['140%', 1.4, 0],
  ['-30%', -0.3, 180],
])('the gauge has the right coloured part if %s of the credit is in use', (_, usage, degrees) => {
  expect(getColouredArc(1 - 50 * usage)).toBeCloseTo(degrees);
});
