import {useEffect, useRef} from 'react';
import {Animated} from 'react-native';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {PinEntryFrame} from './PinEntryFrame';
import {PinEntryIndicatorGroup} from './PinEntryIndicatorGroup';
import type {PinEntryProps} from './pinKeys';

const shakeDistance = 8;

/** A PIN entry whose dots shake when the PIN is cleared. */
export function PinEntryGroup({children, ...pin}: PinEntryProps) {
  const {pinCode} = pin;
  const shake = useRef(new Animated.Value(0)).current;
  const previousPin = useRef(pinCode);

  useEffect(() => {
    if (previousPin.current && !pinCode) {
      shake.setValue(0);
      Animated.spring(shake, {toValue: 1, speed: 8, useNativeDriver: USE_NATIVE_DRIVER}).start(() =>
        shake.setValue(0),
      );
    }
    previousPin.current = pinCode;
  }, [pinCode, shake]);

  const translateX = shake.interpolate({
    inputRange: [0, 0.25, 0.5, 0.75, 1],
    outputRange: [0, shakeDistance, 0, -shakeDistance, 0],
  });
  return (
    <PinEntryFrame {...pin}>
      <Animated.View style={{transform: [{translateX}]}}>
        <PinEntryIndicatorGroup currentEntry={pinCode} />
      </Animated.View>
      {children}
    </PinEntryFrame>
  );
}
