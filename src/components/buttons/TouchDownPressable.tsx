import {type ReactNode, useRef} from 'react';
import {
  type AccessibilityProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

type TouchDownPressableProps = AccessibilityProps & {
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Acts as soon as it is touched, also while another finger is still on the screen. */
export function TouchDownPressable({
  onPress,
  disabled = false,
  style,
  ...others
}: TouchDownPressableProps) {
  const fingers = useRef(0);
  const lift = () => {
    fingers.current -= 1;
  };
  return (
    <Pressable
      accessibilityRole="button"
      {...others}
      disabled={disabled}
      // A keyboard, a mouse or a screen reader presses without touching.
      onPress={() => {
        if (fingers.current === 0) {
          onPress();
        }
      }}
      onTouchCancel={lift}
      onTouchEnd={event => {
        lift();
        // Otherwise a browser would make a click of it.
        event.preventDefault();
      }}
      onTouchStart={() => {
        fingers.current += 1;
        if (!disabled) {
          onPress();
        }
      }}
      style={({pressed}) => [style, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({pressed: {opacity: 0.5}});
