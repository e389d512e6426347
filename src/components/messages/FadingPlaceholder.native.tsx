import {useEffect, useState} from 'react';
import {Animated} from 'react-native';
import {repeatMotion} from '#/platform/motion';
import type {FadingPlaceholderProps} from './FadingPlaceholder';

/** Reserves the space for something that is still loading. */
export function FadingPlaceholder({cycle = 2000, style}: FadingPlaceholderProps) {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: cycle / 2,
        // Lists stop rendering rows during an interaction, and this animation never ends.
        isInteraction: false,
        useNativeDriver: true,
      });
    return repeatMotion([fadeTo(0.4), fadeTo(1)]);
  }, [cycle, opacity]);

  return <Animated.View aria-hidden style={[{backgroundColor: '#E0E0E0', opacity}, style]} />;
}
