import {type ReactNode, useRef} from 'react';
import {type AccessibilityProps, Pressable, type StyleProp, type ViewStyle} from 'react-native';

type TouchDownPressableProps = AccessibilityProps & {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Acts as soon as it is touched, not when the finger leaves it. */
export function TouchDownPressable({onPress, ...others}: TouchDownPressableProps) {
  const hasActed = useRef(false);
  return (
    <Pressable
      accessibilityRole="button"
      {...others}
      // A screen reader presses without touching.
      onPress={() => {
        if (!hasActed.current) {
          onPress();
        }
        hasActed.current = false;
      }}
      onPressIn={() => {
        hasActed.current = true;
        onPress();
      }}
    />
  );
}
