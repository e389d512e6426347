import {useEffect, useRef} from 'react';
import {Animated} from 'react-native';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {IOSPinEntryIndicator} from './IOSPinEntryIndicator';

/** A dot that grows with a bounce when it is filled. */
export function PinEntryIndicator({filled}: {filled: boolean}) {
  const growth = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    growth.setValue(0);
    if (filled) {
      Animated.spring(growth, {toValue: 1, useNativeDriver: USE_NATIVE_DRIVER}).start();
    }
  }, [filled, growth]);
  const scale = growth.interpolate({inputRange: [0, 0.9], outputRange: [1, 1.2]});
  return (
    <Animated.View style={{transform: [{scale}]}}>
      <IOSPinEntryIndicator filled={filled} />
    </Animated.View>
  );
}
