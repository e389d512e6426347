/*
 * Combines prompt, PIN dots and number pad, and animates the dots in response to prop changes. The
 * parent owns the PIN and the loading flag; an effect compares them with the values of its
 * previous run and drives two animated values, `shake` and `slide`. Those are interpolated into
 * offsets and opacities for the dots and the loader.
 */
import {useEffect, useRef} from 'react';
import {ActivityIndicator, Animated, StyleSheet, View} from 'react-native';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {colors} from '#/theme/theme';
import {NumberEntry} from './NumberEntry';
import {PinEntryIndicatorGroup} from './PinEntryIndicatorGroup';
import {PinEntryText} from './PinEntryText';
import {type PinEntryProps, pressDigit} from './pinKeys';

const shakeDistance = 8;
const slideDistance = 360;

/** The dots shake when the PIN is emptied, and make room for the loader while a request runs. */
export function PinEntryGroup(props: PinEntryProps) {
  const {pinCode, isLoading = false, onChange, children} = props;
  const shake = useRef(new Animated.Value(0)).current;
  const slide = useRef(new Animated.Value(0)).current;
  // A ref, not state, because updating it must not cause another render. It starts with the first
  // props, so mounting with an empty PIN does not shake.
  const previous = useRef({pinCode, isLoading});

  useEffect(() => {
    const {pinCode: previousPin, isLoading: wasLoading} = previous.current;
    previous.current = {pinCode, isLoading};
    // Any change from a filled to an empty PIN shakes, including deleting the last remaining
    // digit.
    if (previousPin && !pinCode) {
      shake.setValue(0);
      Animated.spring(shake, {toValue: 1, speed: 8, useNativeDriver: USE_NATIVE_DRIVER}).start(() =>
        shake.setValue(0),
      );
    }
    if (isLoading && !wasLoading) {
      slide.setValue(0);
      Animated.timing(slide, {toValue: 1, useNativeDriver: USE_NATIVE_DRIVER}).start();
    } else if (wasLoading && !isLoading) {
      // Jumps back without animation, because the loader is unmounted in the same render and the
      // dots must be visible again at once.
      slide.setValue(0);
    }
  }, [pinCode, isLoading, shake, slide]);

  const move = (value: Animated.Value, inputRange: number[], outputRange: number[]) =>
    value.interpolate({inputRange, outputRange});
  // Halfway, at 0.5, the dots stand at -180 and the loader at 180, each half opaque. `children`
  // move with the dots but do not shake.
  const dotsStyle = {
    opacity: move(slide, [0, 1], [1, 0]),
    transform: [{translateX: move(slide, [0, 1], [0, -slideDistance])}],
  };
  const loaderStyle = {
    opacity: slide,
    transform: [{translateX: move(slide, [0, 1], [slideDistance, 0])}],
  };
  // One run from 0 to 1 swings right by 8, through the centre, left by 8 and back. Both ends map
  // to 0, so resetting `shake` afterwards causes no jump.
  const shakeOffset = move(
    shake,
    [0, 0.25, 0.5, 0.75, 1],
    [0, shakeDistance, 0, -shakeDistance, 0],
  );
  return (
    <View style={styles.group}>
      <View>
        <PinEntryText {...props} />
        <View style={styles.area}>
          <Animated.View style={dotsStyle}>
            <Animated.View style={{transform: [{translateX: shakeOffset}]}}>
              <PinEntryIndicatorGroup currentEntry={pinCode} />
            </Animated.View>
            {children}
          </Animated.View>
          {isLoading && (
            <Animated.View style={[styles.loader, loaderStyle]}>
              <ActivityIndicator color={colors.primary} size="large" />
            </Animated.View>
          )}
        </View>
      </View>
      <NumberEntry
        disabled={props.disabled}
        forgotVisible={props.forgotVisible}
        onDeletePress={() => onChange(pinCode.slice(0, -1))}
        onForgotPress={props.forgotPress}
        onPress={digit => pressDigit(props, digit)}
      />
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the dots and the loader while they are slid out sideways. The loader
 * lies on top of the area and takes no space in the layout.
 */
const styles = StyleSheet.create({
  group: {flexGrow: 1, alignSelf: 'stretch', justifyContent: 'space-evenly'},
  area: {minHeight: 60, justifyContent: 'center', overflow: 'hidden'},
  loader: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
});
