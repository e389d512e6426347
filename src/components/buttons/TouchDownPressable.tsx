import {createContext, type ReactNode, useContext, useEffect, useRef, useState} from 'react';
import {
  type AccessibilityProps,
  type NativeTouchEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {touchWithoutClick} from '#/platform/touchWithoutClick';

type Touch = Pick<NativeTouchEvent, 'pageX' | 'pageY'>;

/** Each presses what it belongs to if that is where the finger is. */
const PadContext = createContext<Set<(touch: Touch) => void> | null>(null);

/** Around keys that several fingers type on at once. */
export function TouchDownPad({children}: {children: ReactNode}) {
  const [keys] = useState(() => new Set<(touch: Touch) => void>());
  return <PadContext.Provider value={keys}>{children}</PadContext.Provider>;
}

type TouchDownPressableProps = AccessibilityProps & {
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Acts as soon as it is touched, in a `TouchDownPad` also while another finger is on another key. */
export function TouchDownPressable({
  onPress,
  disabled = false,
  style,
  ...others
}: TouchDownPressableProps) {
  const view = useRef<View>(null);
  const touch = useRef(onPress);
  touch.current = () => {
    if (!disabled) {
      onPress();
    }
  };
  const pad = useContext(PadContext);
  useEffect(() => {
    const touchAt = ({pageX, pageY}: Touch) =>
      view.current?.measure((_x, _y, width, height, left, top) => {
        if (pageX >= left && pageX < left + width && pageY >= top && pageY < top + height) {
          touch.current();
        }
      });
    pad?.add(touchAt);
    return () => {
      pad?.delete(touchAt);
    };
  }, [pad]);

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
      onTouchEnd={lift}
      onTouchStart={event => {
        touchWithoutClick(event);
        fingers.current += 1;
        if (fingers.current > 1 && devicePlatformIs('android')) {
          // Android tells the first finger's view of all others, wherever they are.
          for (const touchAt of pad ?? []) {
            touchAt(event.nativeEvent);
          }
        } else {
          touch.current();
        }
      }}
      ref={view}
      style={({pressed}) => [style, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({pressed: {opacity: 0.5}});
