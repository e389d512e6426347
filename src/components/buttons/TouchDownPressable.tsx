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

/** The hit tests of a pad's keys. Each presses its key if the touch is inside it. */
const PadContext = createContext<Set<(touch: Touch) => void> | null>(null);

/** Wraps keys that can be pressed with several fingers at once. */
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

/**
 * Calls `onPress` when a touch starts. In a `TouchDownPad`, this also works while another finger is on
 * another key.
 */
export function TouchDownPressable({
  onPress,
  disabled = false,
  style,
  ...rest
}: TouchDownPressableProps) {
  const view = useRef<View>(null);
  const press = useRef(onPress);
  press.current = () => {
    if (!disabled) {
      onPress();
    }
  };
  const pad = useContext(PadContext);
  useEffect(() => {
    const pressIfHit = ({pageX, pageY}: Touch) =>
      view.current?.measure((_x, _y, width, height, left, top) => {
        if (pageX >= left && pageX < left + width && pageY >= top && pageY < top + height) {
          press.current();
        }
      });
    pad?.add(pressIfHit);
    return () => {
      pad?.delete(pressIfHit);
    };
  }, [pad]);

  const touchCount = useRef(0);
  const endTouch = () => {
    touchCount.current -= 1;
  };
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      disabled={disabled}
      // A press by keyboard, mouse or screen reader has no touch events.
      onPress={() => {
        if (touchCount.current === 0) {
          onPress();
        }
      }}
      onTouchCancel={endTouch}
      onTouchEnd={endTouch}
      onTouchStart={event => {
        touchWithoutClick(event);
        touchCount.current += 1;
        if (touchCount.current > 1 && devicePlatformIs('android')) {
          // Android sends the touches of further fingers to the view under the first one, so test all keys.
          for (const pressIfHit of pad ?? []) {
            pressIfHit(event.nativeEvent);
          }
        } else {
          press.current();
        }
      }}
      ref={view}
      style={({pressed}) => [style, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({pressed: {opacity: 0.5}});
