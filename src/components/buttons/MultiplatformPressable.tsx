import {createContext, type ReactNode, useContext} from 'react';
import {
  type AccessibilityProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import {useFormLock} from '#/components/fields/FormLock';
import {Spinner} from '#/components/messages/Spinner';
import {devicePlatformIs} from '#/platform/devicePlatformIs';

type MultiplatformPressableProps = AccessibilityProps & {
  /** Called on a press. Without this function, the element is disabled. */
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Shows a spinner in place of the content. */
  isLoading?: boolean;
  /** On Android, a press fades the element, as on iOS, instead of showing a ripple. */
  displayAndroidAsIOS?: boolean;
  /** Clips Android's ripple effect at the element's rounded corners. */
  hideRippleOverflow?: boolean;
  activeOpacity?: number;
};

/**
 * Whether the Tab key can focus the buttons inside this provider. False on the hidden pages of a pager,
 * because focusing a button would scroll its page into view.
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
  const {isLocked, isGrey} = useFormLock();
  const content = isLoading ? <Spinner /> : children;
  const shared = {
    accessibilityRole: 'button' as const,
    focusable: useContext(TabStopContext),
    ...rest,
    // Calls `onPress` without the event, because a function with an optional parameter would mistake the
    // event for it.
    onPress: () => onPress?.(),
    disabled: disabled || isLocked,
    ...(isLocked && {'aria-busy': true}),
  };
  const lockableStyle = [isGrey && styles.locked, style];
  if (devicePlatformIs('android') && !displayAndroidAsIOS) {
    return (
      <Pressable
        {...shared}
        android_disableSound
        android_ripple={{color: '#F5F5F5', foreground: true}}
        style={[lockableStyle, hideRippleOverflow && {overflow: 'hidden'}]}
      >
        {content}
      </Pressable>
    );
  }
  return (
    <TouchableOpacity {...shared} activeOpacity={activeOpacity} style={lockableStyle}>
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({locked: {opacity: 0.5}});
