import {getColouredArc} from './getColouredArc';

test.each([
  ['nothing', 0, 3.6, 180],
  ['half of it', 0.5, 0, 93.6],
  ['all of it', 1, 0, 3.6],
  ['more than there is', 1.4, 0, 0],
  ['less than nothing', -0.3, 3.6, 180],
])('the gauge of a credit of which %s is in use', (_, usage, from, to) => {
  const arc = getColouredArc(1 - 50 * usage);
  expect(arc.from).toBeCloseTo(from);
  expect(arc.to).toBeCloseTo(to);
});
