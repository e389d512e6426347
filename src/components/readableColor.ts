import {customColors} from '#/theme/theme';

const darkerShades: Record<string, string> = {
  '#067BF2': '#0564C4',
  '#F26C71': '#C9353C',
  '#FF4344': '#D3262B',
  '#AAAAAA': '#6B6B6B',
  '#C4C4C4': '#6B6B6B',
};

/**
 * Some colours of the palette are too light to be read as text on white, or under white text.
 * Gives the nearest shade that can be, and any other colour as it is.
 */
export function readableColor<Color>(color: Color): Color | string {
  return (typeof color === 'string' && darkerShades[color.toUpperCase()]) || color;
}

export const readableBlue = readableColor(customColors.tavuBlue);
