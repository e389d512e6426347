import type {TextStyle} from 'react-native';
import {fonts} from '#/theme/theme';

const boldWeights: unknown[] = ['bold', '600', '700', '800', '900', 600, 700, 800, 900];

/** The font family for a weight. A `fontWeight` would make phones fall back to the system font. */
export const fontOfWeight = (weight: TextStyle['fontWeight']) =>
  boldWeights.includes(weight) ? fonts.medium : fonts.regular;
