import type {GestureResponderEvent} from 'react-native';

/** Returns properties for a `Pressable` that reacts to keyboards and screen readers, but not to touches. */
export const pressWithoutTouch = (onPress: () => void) => ({
  onPress({nativeEvent}: GestureResponderEvent) {
    // `detail` counts the clicks of a mouse or finger. It is 0 for keyboards and screen readers.
    if ((nativeEvent as unknown as MouseEvent).detail === 0) {
      onPress();
    }
  },
});
