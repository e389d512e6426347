import {useEffect, useState} from 'react';
import {Animated, Easing} from 'react-native';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {repeatMotion} from '#/platform/motion';

/** Returns an animated scale that grows and shrinks again and again. */
export function usePulseAnimation() {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const scaleTo = (toValue: number, duration: number, easing: (time: number) => number) =>
      Animated.timing(scale, {toValue, duration, easing, useNativeDriver: USE_NATIVE_DRIVER});
    return repeatMotion([scaleTo(1.1, 800, Easing.bounce), scaleTo(1, 300, Easing.linear)]);
  }, [scale]);
  return scale;
}
