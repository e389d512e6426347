import type {TextStyle} from 'react-native';
import {fonts} from '#/theme/theme';

const boldWeights: unknown[] = ['bold', '600', '700', '800', '900', 600, 700, 800, 900];

/** Returns the app's font for a weight. If a style sets `fontWeight` instead, phones use the system font. */
export const fontOfWeight = (weight: TextStyle['fontWeight']) =>
  boldWeights.includes(weight) ? fonts.medium : fonts.regular;
