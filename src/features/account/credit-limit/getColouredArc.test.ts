import {getColouredArc} from './getColouredArc';

test.each([
  ['0%', 0, 3.6, 180],
  ['50%', 0.5, 0, 93.6],
  ['100%', 1, 0, 3.6],
  ['140%', 1.4, 0, 0],
  ['-30%', -0.3, 3.6, 180],
])('the gauge has the right coloured part if %s of the credit is in use', (_, usage, from, to) => {
  const arc = getColouredArc(1 - 50 * usage);
  expect(arc.from).toBeCloseTo(from);
  expect(arc.to).toBeCloseTo(to);
});
