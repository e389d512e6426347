import {useEffect, useRef} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {Spinner} from '#/components/messages/Spinner';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {PinEntryFrame} from './PinEntryFrame';
import {PinEntryIndicatorGroup} from './PinEntryIndicatorGroup';
import type {PinEntryProps} from './pinKeys';

const shakeDistance = 8;
const slideDistance = 360;

/** The dots shake when the PIN is emptied, and make room for the loader while a request runs. */
export function PinEntryGroup({children, ...pin}: PinEntryProps) {
  const {pinCode, isLoading = false} = pin;
  const shake = useRef(new Animated.Value(0)).current;
  const slide = useRef(new Animated.Value(0)).current;
  const previous = useRef({pinCode, isLoading});

  useEffect(() => {
    const {pinCode: previousPin, isLoading: wasLoading} = previous.current;
    previous.current = {pinCode, isLoading};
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
      slide.setValue(0);
    }
  }, [pinCode, isLoading, shake, slide]);

  const move = (value: Animated.Value, inputRange: number[], outputRange: number[]) =>
    value.interpolate({inputRange, outputRange});
  const dotsStyle = {
    opacity: move(slide, [0, 1], [1, 0]),
    transform: [{translateX: move(slide, [0, 1], [0, -slideDistance])}],
  };
  const loaderStyle = {
    opacity: slide,
    transform: [{translateX: move(slide, [0, 1], [slideDistance, 0])}],
  };
  const shakeOffset = move(
    shake,
    [0, 0.25, 0.5, 0.75, 1],
    [0, shakeDistance, 0, -shakeDistance, 0],
  );
  return (
    <PinEntryFrame {...pin}>
      <Animated.View style={dotsStyle}>
        <Animated.View style={{transform: [{translateX: shakeOffset}]}}>
          <PinEntryIndicatorGroup currentEntry={pinCode} />
        </Animated.View>
        {children}
      </Animated.View>
      {isLoading && (
        <Animated.View style={[styles.loader, loaderStyle]}>
          <Spinner size="large" />
        </Animated.View>
      )}
    </PinEntryFrame>
  );
}

const styles = StyleSheet.create({
  loader: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
});
