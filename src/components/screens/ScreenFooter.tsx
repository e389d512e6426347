import {useLayoutEffect, useState, useSyncExternalStore} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';
import {FormLock} from '#/components/fields/FormLock';
import {useIsCurrentScreen} from '#/components/sheets/useIsCurrentScreen';
import {spacing} from '#/theme/theme';

/**
 * The total height of the fixed elements at the bottom of the current screen, such as a button and the tabs.
 */
let footerHeight = 0;
const listeners = new Set<() => void>();

function addToFooterHeight(height: number) {
  footerHeight += height;
  for (const listener of listeners) {
    listener();
  }
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** The space below the last button of a page, so that a toast doesn't cover the button. */
export const TOAST_SPACE = 80;

/** Returns the height that toasts must keep clear at the bottom of the screen. */
export const useFooterHeight = () => useSyncExternalStore(subscribe, () => footerHeight);

/** Keeps toasts above a fixed element of this height, while the component is on the current screen. */
export function FooterSpace({height}: {height: number}) {
  const isCurrentScreen = useIsCurrentScreen();
  useLayoutEffect(() => {
    if (isCurrentScreen) {
      addToFooterHeight(height);
      return () => addToFooterHeight(-height);
    }
  }, [height, isCurrentScreen]);
  return null;
}

/**
 * The area at the bottom of a screen that contains the main button. It doesn't scroll, and toasts float above
 * it.
 */
export function ScreenFooter({children, style, ...rest}: ViewProps) {
  const [height, setHeight] = useState(0);
  return (
    <View
      {...rest}
      onLayout={event => setHeight(event.nativeEvent.layout.height)}
      style={[styles.footer, style]}
    >
      <FormLock isLocked={false}>{children}</FormLock>
      <FooterSpace height={height} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {gap: spacing.spacing1x, padding: spacing.gutter, paddingTop: spacing.spacing1x},
});
