import {customColors} from '#/theme/theme';
import {darkenForWhiteText, getOverlayOpacity, isReadableOn, readableColor} from './readableColor';

const white = customColors.white;

test.each([
  customColors.tavuBlue,
  customColors.tavuYellow,
  customColors.tavuGray,
  customColors.alert,
  white,
])('white text is readable on the darkened version of %s', color => {
  expect(isReadableOn(darkenForWhiteText(color), white)).toBe(true);
});

test('only colours that are too light for text are darkened', () => {
  expect(readableColor(customColors.tavuBlue)).not.toBe(customColors.tavuBlue);
  expect(readableColor(customColors.secondaryText)).toBe(customColors.secondaryText);
  expect(darkenForWhiteText('#003366')).toBe('#003366');
});

test('the lightest background determines how opaque the overlay is', () => {
  const yellow = getOverlayOpacity([customColors.tavuYellow]);
  expect(yellow).toBeGreaterThan(0.3);
  expect(getOverlayOpacity(['#003366', customColors.tavuYellow])).toBe(yellow);
  expect(getOverlayOpacity(['#003366', '#000000'])).toBe(0);
  expect(getOverlayOpacity(['rebeccapurple'])).toBe(0);
});
