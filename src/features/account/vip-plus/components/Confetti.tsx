import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View, type ViewStyle} from 'react-native';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {isMotionReduced} from '#/platform/motion';
import {customColors} from '#/theme/theme';

/**
 * The number of layers of confetti. Each layer moves as a single view, so that slow phones can animate it.
 */
const LAYERS = 10;
const PIECES_IN_LAYER = 20;
const COLORS = [
  customColors.tavuBlue,
  customColors.tavuYellow,
  customColors.tavuPink,
  customColors.tavuGreen,
  customColors.spei,
];
const BURST_MS = 900;
const FALL_MS = 3000;

const makePiece = (_: unknown, index: number): ViewStyle => ({
  left: `${Math.random() * 100}%`,
  top: `${Math.random() * 70}%`,
  transform: [{rotate: `${Math.random() * 180}deg`}],
  backgroundColor: COLORS[index % COLORS.length],
});

const makeLayer = () => Array.from({length: PIECES_IN_LAYER}, makePiece);

/**
 * Confetti that bursts from the top left corner and falls down once. Users who prefer reduced motion don't
 * see it.
 */
export function Confetti() {
  const [height, setHeight] = useState(0);
  return (
    <View
      aria-hidden
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
      style={styles.place}
    >
      {!isMotionReduced() && height > 0 && <ConfettiBurst height={height} />}
    </View>
  );
}

function ConfettiBurst({height}: {height: number}) {
  const [layers, setLayers] = useState(() => Array.from({length: LAYERS}, makeLayer));
  const [burst] = useState(() => new Animated.Value(0));
  const [fall] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const shared = {toValue: 1, isInteraction: false, useNativeDriver: USE_NATIVE_DRIVER};
    const flight = Animated.parallel([
      Animated.timing(burst, {...shared, duration: BURST_MS, easing: Easing.out(Easing.cubic)}),
      Animated.timing(fall, {...shared, duration: FALL_MS, easing: Easing.in(Easing.quad)}),
    ]);
    flight.start(() => setLayers([]));
    return () => flight.stop();
  }, [burst, fall]);

  /** Returns a value that goes from 0 to `end` during the animation. */
  const upTo = (end: number, value: Animated.Value) =>
    value.interpolate({inputRange: [0, 1], outputRange: [0, end]});

  return layers.map((pieces, layer) => (
    <Animated.View
      // biome-ignore lint/suspicious/noArrayIndexKey: all layers are removed at once
      key={layer}
      style={[
        styles.layer,
        {
          transform: [
            {translateY: upTo((1 + layer / LAYERS) * height, fall)},
            {scale: upTo(1.2 - layer / LAYERS / 2, burst)},
          ],
        },
      ]}
    >
      {pieces.map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces never change
        <View key={index} style={[styles.piece, piece]} />
      ))}
    </Animated.View>
  ));
}

const styles = StyleSheet.create({
  place: {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'},
  layer: {...StyleSheet.absoluteFill, transformOrigin: 'top left'},
  piece: {position: 'absolute', width: 7, height: 11, borderRadius: 1},
});
