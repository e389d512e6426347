import type {GestureResponderEvent} from 'react-native';

/** Returns properties with which a `Pressable` reacts only to keyboards and screen readers. */
export const pressWithoutTouch = (onPress: () => void) => ({
  onPress({nativeEvent}: GestureResponderEvent) {
    // `detail` is the number of clicks, and 0 without a mouse or a finger.
    if ((nativeEvent as unknown as MouseEvent).detail === 0) {
      onPress();
    }
  },
});
