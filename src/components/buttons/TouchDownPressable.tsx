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
import {useFormLock} from '#/components/fields/FormLock';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {touchWithoutClick} from '#/platform/touchWithoutClick';

type Touch = Pick<NativeTouchEvent, 'pageX' | 'pageY'>;

/**
 * The keys of the surrounding `TouchDownPad`. Each function presses its key if the touch is inside that key.
 */
const PadContext = createContext<Set<(touch: Touch) => void> | null>(null);

/** Wraps the keys of a keypad, so that they can be pressed with several fingers at once. */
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
 * A button that calls `onPress` when a touch starts, not when it ends. In a `TouchDownPad`, this also works
 * while another finger is on another key.
 */
export function TouchDownPressable({
  onPress,
  disabled: isDisabled = false,
  style,
  ...rest
}: TouchDownPressableProps) {
  const {isLocked, isGrey} = useFormLock();
  const disabled = isDisabled || isLocked;
  const view = useRef<View>(null);
  const pad = useContext(PadContext);
  const press = useRef(onPress);
  press.current = () => {
    if (!disabled) {
      onPress();
    }
  };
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
      // Handles presses by keyboard, mouse or screen reader, which have no touch events.
      onPress={() => {
        if (touchCount.current === 0) {
          press.current();
        }
      }}
      onTouchCancel={endTouch}
      onTouchEnd={endTouch}
      onTouchStart={event => {
        touchWithoutClick(event);
        touchCount.current += 1;
        if (touchCount.current > 1 && devicePlatformIs('android')) {
          // If a second finger touches the screen, Android sends its touch to the view under the first
          // finger. So check for each key whether the touch is inside it.
          for (const pressIfHit of pad ?? []) {
            pressIfHit(event.nativeEvent);
          }
        } else {
          press.current();
        }
      }}
      ref={view}
      style={({pressed}) => [style, (pressed || isGrey) && styles.faded]}
    />
  );
}

const styles = StyleSheet.create({faded: {opacity: 0.5}});
