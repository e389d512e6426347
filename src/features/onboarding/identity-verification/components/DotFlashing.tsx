import {useEffect, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {isMotionReduced, repeatMotion} from '#/platform/motion';
import {colors, spacing} from '#/theme/theme';

const DELAYS = [0, 250, 500];

function Dot({delay}: {delay: number}) {
  const [opacity] = useState(() => new Animated.Value(isMotionReduced() ? 1 : 0));
  useEffect(() => {
    const fadeTo = (toValue: number, duration: number) =>
      Animated.timing(opacity, {
        toValue,
        duration,
        isInteraction: false,
        useNativeDriver: USE_NATIVE_DRIVER,
      });
    return repeatMotion([Animated.delay(delay), fadeTo(1, 5000), fadeTo(0.3, 500)]);
  }, [delay, opacity]);

  return <Animated.View style={[styles.dot, {opacity}]} />;
}

/** Flashing dots, which show that the app is still waiting for a result. */
export function DotFlashing() {
  return (
    <View aria-hidden style={styles.dots}>
      {DELAYS.map(delay => (
        <Dot delay={delay} key={delay} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {flexDirection: 'row', gap: spacing.spacing1x},
  dot: {width: 10, height: 10, borderRadius: 5, backgroundColor: colors.surface},
});
