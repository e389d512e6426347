import {readChannels, writeChannels} from '#/theme/colorGradient';
import {colors, customColors} from '#/theme/theme';

/** Leaves enough contrast on our light greys and blues too. */
const READABLE_CONTRAST = 5.1;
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
  contrast(readChannels(ground), readChannels(color)) >= 4.5;

/**
 * The colour "#RRGGBB", or the nearest darker one that can be read under white words and as words
 * on white. A colour that is written otherwise stays as it is.
 */
export function darkenForWhiteText(color: string): string {
  if (!/^#[0-9a-f]{6}$/i.test(color)) {
    return color;
  }
  let channels = readChannels(color);
  while (contrast(channels, WHITE) < READABLE_CONTRAST) {
    channels = channels.map(channel => Math.max(channel - 1, 0));
  }
  return writeChannels(channels);
}

const {tavuBlue, tavuGray, lightGray, tertiaryText, alert} = customColors;
const shadesForWords = new Map<unknown, string>(
  [tavuBlue, tavuGray, lightGray, tertiaryText, alert, colors.error].map(color => [
    color,
    darkenForWhiteText(color),
  ]),
);

/** For words in a colour of the palette that is too light for them. Any other stays as it is. */
export const readableColor = <Color>(color: Color): Color | string =>
  shadesForWords.get(color) ?? color;

/** The brand blue for words, and as a ground for white ones. */
export const readableBlue = darkenForWhiteText(tavuBlue);
