import {type ReactNode, useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';
import Svg, {Circle} from 'react-native-svg';
import {isMotionReduced} from '#/platform/motion';
import {colors} from '#/theme/theme';

const SIZE = 120;
const RADIUS = 55;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;

const ring = {cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: 5, fill: 'none'};

/** A ring around an icon, which shows the result of a verification. */
export function VerdictRing({color, children}: {color: string; children: ReactNode}) {
  return (
    <View aria-hidden style={[styles.ring, {borderColor: color}]}>
      {children}
    </View>
  );
}

/** A ring that fills up once, within `duration`. It stays empty if the user prefers reduced motion. */
export function FillingRing({duration}: {duration: number}) {
  const [missing, setMissing] = useState(CIRCUMFERENCE);
  useEffect(() => {
    if (isMotionReduced()) {
      return;
    }
    const value = new Animated.Value(CIRCUMFERENCE);
    value.addListener(state => setMissing(state.value));
    const filling = Animated.timing(value, {
      toValue: 0,
      duration,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: false,
    });
    filling.start();
    return () => filling.stop();
  }, [duration]);

  return (
    <Svg aria-hidden height={SIZE} width={SIZE}>
      <Circle {...ring} stroke={colors.surface} strokeOpacity={0.3} />
      <Circle
        {...ring}
        stroke={colors.surface}
        strokeDasharray={CIRCUMFERENCE}
        strokeDashoffset={missing}
        strokeLinecap="round"
        transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 2 * RADIUS + 5,
    height: 2 * RADIUS + 5,
    borderRadius: RADIUS + 3,
    borderWidth: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
