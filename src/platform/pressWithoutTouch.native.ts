import type {GestureResponderEvent} from 'react-native';

/** Returns properties for a `Pressable` that reacts to keyboards and screen readers, but not to touches. */
export const pressWithoutTouch = (onPress: () => void) => ({
  // Called on iOS. Without this handler, VoiceOver would simulate a touch on the button.
  onAccessibilityTap: onPress,
  // Called on Android, where only a press by touch has `touches`.
  onPress({nativeEvent}: GestureResponderEvent) {
    if (!('touches' in nativeEvent)) {
      onPress();
    }
  },
});
