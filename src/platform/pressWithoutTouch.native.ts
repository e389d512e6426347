import type {GestureResponderEvent} from 'react-native';

/** Properties for a `Pressable` that only react to presses by keyboard or screen reader. */
export const pressWithoutTouch = (onPress: () => void) => ({
  // iOS. Without it, VoiceOver would simulate a touch on the button.
  onAccessibilityTap: onPress,
  // Android.
  onPress({nativeEvent}: GestureResponderEvent) {
    if (!('touches' in nativeEvent)) {
      onPress();
    }
  },
});
