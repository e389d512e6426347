import {useEffect, useState} from 'react';
import {Animated} from 'react-native';
import {repeatMotion} from '#/platform/motion';
import type {FadingPlaceholderProps} from './FadingPlaceholder';

/** A grey area that fades in and out, and reserves the space for content that is still loading. */
export function FadingPlaceholder({cycle = 2000, style}: FadingPlaceholderProps) {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: cycle / 2,
        // Lists render no further rows during an interaction. This animation never ends, so it must not count
        // as an interaction.
        isInteraction: false,
        useNativeDriver: true,
      });
    return repeatMotion([fadeTo(0.4), fadeTo(1)]);
  }, [cycle, opacity]);

  return <Animated.View aria-hidden style={[{backgroundColor: '#E0E0E0', opacity}, style]} />;
}
