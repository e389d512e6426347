import {generateColorGradient} from './colorGradient';

test.each([
  ['#000000', '#FFFFFF', 2, ['#808080', '#000000']],
  ['#067BF2', '#FFFFFF', 1, ['#067bf2']],
  ['067BF21A', '#FFFFFF', 1, ['#067bf2']],
  ['#FF0000', '#0000FF', 3, ['#5500aa', '#aa0055', '#ff0000']],
  ['#zz10FF', '#FFFFFF', 1, ['#0010ff']],
  ['#000000', '#FFFFFF', 0, []],
])('a gradient to %s from %s in %d steps has the colours %j', (start, end, count, colors) => {
  expect(generateColorGradient(start, end, count)).toEqual(colors);
});
