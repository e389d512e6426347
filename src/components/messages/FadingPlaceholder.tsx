import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {isMotionReduced} from '#/platform/motion';

export type FadingPlaceholderProps = {
  /** The time in which the placeholder fades out and in again, in milliseconds. */
  cycle?: number;
  style?: StyleProp<ViewStyle>;
};

/** A grey area that fades in and out, and reserves the space for content that is still loading. */
export function FadingPlaceholder({cycle = 2000, style}: FadingPlaceholderProps) {
  const duration = {animationDuration: `${cycle}ms`} as ViewStyle;
  return (
    <View
      aria-hidden
      style={[styles.still, !isMotionReduced() && [styles.fading, duration], style]}
    />
  );
}

const styles = StyleSheet.create({
  still: {backgroundColor: '#E0E0E0'},
  fading: {
    animationKeyframes: {'0%': {opacity: 1}, '50%': {opacity: 0.4}, '100%': {opacity: 1}},
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
