import type {GestureResponderEvent} from 'react-native';

/** The properties by which a `Pressable` hears of presses by a keyboard or a screen reader alone. */
export const pressWithoutTouch = (onPress: () => void) => ({
  onPress({nativeEvent}: GestureResponderEvent) {
    // A browser counts the clicks of a mouse or a finger.
    if ((nativeEvent as unknown as MouseEvent).detail === 0) {
      onPress();
    }
  },
});
