import {readChannels, writeChannels} from '#/theme/colorGradient';
import {colors, customColors} from '#/theme/theme';

/** Leaves enough contrast on our light greys and blues too. */
const READABLE_CONTRAST = 5.1;
const LEAST_CONTRAST = 4.5;
const WHITE = [255, 255, 255];

function brightness(channels: number[]): number {
  const [red = 0, green = 0, blue = 0] = channels.map(value => {
    const channel = value / 255;
    return channel <= 0.03928 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(channels: number[], others: number[]): number {
  const [darker = 0, lighter = 0] = [channels, others].map(brightness).sort((a, b) => a - b);
  return (lighter + 0.05) / (darker + 0.05);
}

/** Whether words in one colour can be read on the other. Both are written "#RRGGBB". */
export const isReadableOn = (ground: string, color: string): boolean =>
  contrast(readChannels(ground), readChannels(color)) >= LEAST_CONTRAST;

/**
 * The colour "#RRGGBB", darkened just enough to be readable with white, as text or as background.
 * Colours in any other form are returned unchanged.
 */
export function darkenForWhiteText(color: string): string {
  if (!/^#[0-9a-f]{6}$/i.test(color)) {
    return color;
  }
  const channels = readChannels(color);
  const darkenBy = (steps: number) => channels.map(channel => Math.max(channel - steps, 0));
  // Halving the range is quick, and this runs before the first screen.
  let steps = 0;
  for (let most = 255; steps < most; ) {
    const middle = Math.floor((steps + most) / 2);
    if (contrast(darkenBy(middle), WHITE) < READABLE_CONTRAST) {
      steps = middle + 1;
    } else {
      most = middle;
    }
  }
  return writeChannels(darkenBy(steps));
}

/**
 * How strong a black veil has to be, from 0 to 1, to make white text on it readable. The
 * backgrounds must have the form "#RRGGBB"; any others are ignored.
 */
export function getOverlayOpacity(grounds: string[]): number {
  const isReadableWith = (percentage: number) =>
    grounds.every(ground => {
      const channels = readChannels(ground).map(channel => channel * (1 - percentage / 100));
      return !(contrast(channels, WHITE) < LEAST_CONTRAST);
    });
  let percentage = 0;
  while (!isReadableWith(percentage)) {
    percentage += 5;
  }
  return percentage / 100;
}

const {tavuBlue, tavuGray, lightGray, tertiaryText, alert} = customColors;
const shadesForWords = new Map<unknown, string>(
  [tavuBlue, tavuGray, lightGray, tertiaryText, alert, colors.error].map(color => [
    color,
    darkenForWhiteText(color),
  ]),
);

/** A darker shade for palette colours that are too light for text. Others stay as they are. */
export const readableColor = <Color>(color: Color): Color | string =>
  shadesForWords.get(color) ?? color;

/** The brand's blue for text on white, or as a background for white text. */
export const readableBlue = darkenForWhiteText(tavuBlue);

/** Words on gold: white ones can't be read on it. */
export const textColorOnGold = '#4A2F00';
