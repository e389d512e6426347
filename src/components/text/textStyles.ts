import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {customColors, fonts, secondaryFont} from '#/theme/theme';
import {fontOfWeight} from './fontOfWeight';
import {readableColor} from './readableColor';

/**
 * The app's text styles. A screen's title is a `heading`, the titles of its sections are a `title`, and its
 * most important amount is a `figure`. No style sets a line height, because a larger font would then be
 * clipped.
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

/** Adapts a text style, such as one from the back end, to the app's font and to readable colours. */
export function adaptTextStyle(style: StyleProp<TextStyle>): TextStyle {
  const {fontWeight, fontFamily, color, ...rest} = StyleSheet.flatten(style) ?? {};
  return {
    ...rest,
    ...(color && {color: readableColor(color)}),
    ...(fontWeight && fontOfWeight(fontWeight)),
  };
}
