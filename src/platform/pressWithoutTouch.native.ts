import type {GestureResponderEvent} from 'react-native';

/** Returns properties with which a `Pressable` reacts only to keyboards and screen readers. */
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
