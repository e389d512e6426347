import {generateColorGradient} from '#/theme/colorGradient';
import {customColors} from '#/theme/theme';

const READABLE_CONTRAST = 4.5;
const WHITE = '#FFFFFF';

function brightness(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(position => {
    const channel = Number.parseInt(color.slice(position, position + 2), 16) / 255;
    return channel <= 0.03928 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** Whether words in one colour can be read on the other. Both are written "#RRGGBB". */
export function isReadableOn(ground: string, color: string): boolean {
  const [darker = 0, lighter = 0] = [brightness(ground), brightness(color)].sort((a, b) => a - b);
  return (lighter + 0.05) / (darker + 0.05) >= READABLE_CONTRAST;
}

/**
 * The colour "#RRGGBB", or the nearest darker one on which white words can be read. A colour that
 * is written otherwise stays as it is.
 */
export function darkenForWhiteText(color: string): string {
  if (!/^#[0-9a-f]{6}$/i.test(color)) {
    return color;
  }
  const darkerAndDarker = generateColorGradient('#000000', color, 40);
  return [color, ...darkerAndDarker].find(shade => isReadableOn(shade, WHITE)) ?? color;
}

/** The brand blue as a ground for white words. */
export const blueGround = darkenForWhiteText(customColors.tavuBlue);
