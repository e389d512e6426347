import type {TextStyle} from 'react-native';
import {fonts} from '#/theme/theme';

const boldWeights: unknown[] = ['bold', '600', '700', '800', '900', 600, 700, 800, 900];

/** The family that draws the weight: a `fontWeight` would make the phone leave our family. */
export const fontOfWeight = (weight: TextStyle['fontWeight']) =>
  boldWeights.includes(weight) ? fonts.medium : fonts.regular;
