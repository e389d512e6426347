import {readChannels, writeChannels} from '#/theme/colorGradient';
import {colors, customColors} from '#/theme/theme';

/** The contrast with white that makes a colour readable on our light greys and blues too. */
const READABLE_CONTRAST = 5.1;
const MIN_CONTRAST = 4.5;
const WHITE = [255, 255, 255];

function brightness(channels: number[]): number {
  const [red = 0, green = 0, blue = 0] = channels.map(value => {
    const channel = value / 255;
    return channel <= 0.03928 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(channels: number[], otherChannels: number[]): number {
  const [darker = 0, lighter = 0] = [channels, otherChannels].map(brightness).sort((a, b) => a - b);
  return (lighter + 0.05) / (darker + 0.05);
}

/** Whether text in one colour is readable on the other. Both must have the form "#RRGGBB". */
export const isReadableOn = (background: string, color: string): boolean =>
  contrast(readChannels(background), readChannels(color)) >= MIN_CONTRAST;

/**
 * Darkens a colour just enough to be readable with white, as text or as background. The colour must have the
 * form "#RRGGBB"; others are returned unchanged.
 */
export function darkenForWhiteText(color: string): string {
  if (!/^#[0-9a-f]{6}$/i.test(color)) {
    return color;
  }
  const channels = readChannels(color);
  const darkenBy = (steps: number) => channels.map(channel => Math.max(channel - steps, 0));
  // A binary search, because this must be fast: it runs before the first screen appears.
  let steps = 0;
  for (let max = 255; steps < max; ) {
    const middle = Math.floor((steps + max) / 2);
    if (contrast(darkenBy(middle), WHITE) < READABLE_CONTRAST) {
      steps = middle + 1;
    } else {
      max = middle;
    }
  }
  return writeChannels(darkenBy(steps));
}

/**
 * Returns how opaque a black overlay must be to make white text readable on all backgrounds, from 0 to 1.
 * Backgrounds must have the form "#RRGGBB"; others are ignored.
 */
export function getOverlayOpacity(backgrounds: string[]): number {
  const isReadableWith = (percentage: number) =>
    backgrounds.every(background => {
      const channels = readChannels(background).map(channel => channel * (1 - percentage / 100));
      return !(contrast(channels, WHITE) < MIN_CONTRAST);
    });
  let percentage = 0;
  while (!isReadableWith(percentage)) {
    percentage += 5;
  }
  return percentage / 100;
}

const {tavuBlue, tavuGray, lightGray, tertiaryText, alert} = customColors;
const darkerShades = new Map<unknown, string>(
  [tavuBlue, tavuGray, lightGray, tertiaryText, alert, colors.error].map(color => [
    color,
    darkenForWhiteText(color),
  ]),
);

/**
 * If a colour of the theme is too light for text, returns a darker shade. Other colours are returned
 * unchanged.
 */
export const readableColor = <Color>(color: Color): Color | string =>
  darkerShades.get(color) ?? color;

/** The brand's blue for text on white, or as a background for white text. */
export const readableBlue = darkenForWhiteText(tavuBlue);

/** The text colour on gold, because white text isn't readable there. */
export const textColorOnGold = '#4A2F00';
