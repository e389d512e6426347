import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {customColors, fonts, secondaryFont} from '#/theme/theme';
import {fontOfWeight} from './fontOfWeight';
import {readableColor} from './readableColor';

/**
 * The kit's type scale: words in the primary family, headings and amounts in the secondary. A screen
 * has a `heading`, its sections have a `title`, and the amount that matters most is a `figure`. The
 * line height is the font's own, so that a caller can change a size without cutting letters off.
 */
export const textStyles = StyleSheet.create({
  caption: {...fonts.regular, fontSize: 12, color: customColors.secondaryText},
  badge: {...fonts.medium, fontSize: 12, color: customColors.secondaryText},
  body: {...fonts.regular, fontSize: 14, color: customColors.secondaryText},
  bold: {...fonts.medium, fontSize: 14, color: customColors.secondaryText},
  label: {...fonts.regular, fontSize: 16, color: customColors.secondaryText},
  title: {...secondaryFont.medium, fontSize: 16, color: customColors.secondaryText},
  value: {...secondaryFont.medium, fontSize: 18, color: customColors.secondaryText},
  heading: {...secondaryFont.medium, fontSize: 18, color: customColors.secondaryText},
  figure: {...secondaryFont.medium, fontSize: 24, color: customColors.secondaryText},
});

/** A style from outside, kept to the kit's font and to colours that can be read. */
export function adaptTextStyle(style: StyleProp<TextStyle>): TextStyle {
  const {fontWeight, fontFamily, color, ...others} = StyleSheet.flatten(style) ?? {};
  return {
    ...others,
    ...(color && {color: readableColor(color)}),
    ...(fontWeight && fontOfWeight(fontWeight)),
  };
}
