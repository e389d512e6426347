import {useEffect, useState} from 'react';
import {Animated, Easing} from 'react-native';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';

/** A scale that swells and settles again, for as long as the component is shown. */
export function usePulseAnimation() {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const scaleTo = (toValue: number, duration: number, easing: (time: number) => number) =>
      Animated.timing(scale, {toValue, duration, easing, useNativeDriver: USE_NATIVE_DRIVER});
    const pulse = Animated.loop(
      Animated.sequence([scaleTo(1.1, 800, Easing.bounce), scaleTo(1, 300, Easing.linear)]),
    );
    pulse.start();
    return () => pulse.stop();
  }, [scale]);
  return scale;
}
