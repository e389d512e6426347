import {getColouredArc} from './getColouredArc';

test.each([
  ['none', 0, 3.6, 180],
  ['half', 0.5, 0, 93.6],
  ['all', 1, 0, 3.6],
  ['more than all', 1.4, 0, 0],
  ['less than none', -0.3, 3.6, 180],
])('the coloured part of the gauge if %s of the credit is in use', (_, usage, from, to) => {
  const arc = getColouredArc(1 - 50 * usage);
  expect(arc.from).toBeCloseTo(from);
  expect(arc.to).toBeCloseTo(to);
});
