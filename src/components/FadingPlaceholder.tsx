import {useEffect, useState} from 'react';
import {Animated, type StyleProp, type ViewStyle} from 'react-native';
import {devicePlatformIs} from '#/platform/devicePlatformIs';

type FadingPlaceholderProps = {
  /** How long it takes to fade out and in again, in milliseconds. */
  cycle?: number;
  style?: StyleProp<ViewStyle>;
};

/** Holds the place of something that is still on its way. */
export function FadingPlaceholder({cycle = 2000, style}: FadingPlaceholderProps) {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: cycle / 2,
        // It never ends: a list would wait for it before it draws any more rows.
        isInteraction: false,
        useNativeDriver: !devicePlatformIs('web'),
      });
    const fading = Animated.loop(Animated.sequence([fadeTo(0.4), fadeTo(1)]));
    fading.start();
    return () => fading.stop();
  }, [cycle, opacity]);

  return <Animated.View aria-hidden style={[{backgroundColor: '#E0E0E0', opacity}, style]} />;
}
