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
  /** Without a handler, the element is disabled. */
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Shows a spinner in place of the content. */
  isLoading?: boolean;
  /** Makes the element fade when pressed on Android too, instead of showing a ripple. */
  displayAndroidAsIOS?: boolean;
  /** Keeps the ripple inside of rounded corners. */
  hideRippleOverflow?: boolean;
  activeOpacity?: number;
};

/**
 * Whether the Tab key can focus the elements inside. False on the hidden pages of a pager, because focusing
 * an element would scroll its page into view.
 */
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
  ...rest
}: MultiplatformPressableProps) {
  const content = isLoading ? <Spinner /> : children;
  const shared = {
    accessibilityRole: 'button' as const,
    focusable: useContext(TabStopContext),
    ...rest,
    // Calls the handler without the event, so that a function with optional parameters can be passed.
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
