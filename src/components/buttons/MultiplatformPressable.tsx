import {createContext, type ReactNode, useContext} from 'react';
import {
  type AccessibilityProps,
  Pressable,
  type StyleProp,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import {Spinner} from '#/components/messages/Spinner';
import {devicePlatformIs} from '#/platform/devicePlatformIs';

type MultiplatformPressableProps = AccessibilityProps & {
  /** Without it nothing can be pressed. */
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Shows a spinner in place of the content. */
  isLoading?: boolean;
  /** Fades when pressed on Android too, where it would show a ripple. */
  displayAndroidAsIOS?: boolean;
  /** Keeps the ripple inside of rounded corners. */
  hideRippleOverflow?: boolean;
  activeOpacity?: number;
};

/** Whether the Tab key stops at it. On a page that isn't in front, it would bring the page back. */
export const TabStopContext = createContext(true);

export function MultiplatformPressable({
  onPress,
  disabled = !onPress,
  style,
  children,
  isLoading,
  displayAndroidAsIOS,
  hideRippleOverflow,
  activeOpacity = 0.5,
  ...others
}: MultiplatformPressableProps) {
  const content = isLoading ? <Spinner /> : children;
  const shared = {
    accessibilityRole: 'button' as const,
    focusable: useContext(TabStopContext),
    ...others,
    // A press handler gets no event, so that a caller can pass an operation that takes arguments.
    onPress: () => onPress?.(),
    disabled,
  };
  if (devicePlatformIs('android') && !displayAndroidAsIOS) {
    return (
      <Pressable
        {...shared}
        android_disableSound
        android_ripple={{color: '#F5F5F5', foreground: true}}
        style={[style, hideRippleOverflow && {overflow: 'hidden'}]}
      >
        {content}
      </Pressable>
    );
  }
  return (
    <TouchableOpacity {...shared} activeOpacity={activeOpacity} style={style}>
      {content}
    </TouchableOpacity>
  );
}
