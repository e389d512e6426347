import type {GestureResponderEvent} from 'react-native';

/** Properties for a `Pressable` that only react to presses by keyboard or screen reader. */
export const pressWithoutTouch = (onPress: () => void) => ({
  onPress({nativeEvent}: GestureResponderEvent) {
    // `detail` is the number of clicks, and 0 without a mouse or a finger.
    if ((nativeEvent as unknown as MouseEvent).detail === 0) {
      onPress();
    }
  },
});
