import type {GestureResponderEvent} from 'react-native';

/** The properties by which a `Pressable` hears of presses by a keyboard or a screen reader alone. */
export const pressWithoutTouch = (onPress: () => void) => ({
  // iOS. Without it, VoiceOver would touch the button in the person's place.
  onAccessibilityTap: onPress,
  // Android.
  onPress({nativeEvent}: GestureResponderEvent) {
    if (!('touches' in nativeEvent)) {
      onPress();
    }
  },
});
