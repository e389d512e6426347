import {useLayoutEffect, useState, useSyncExternalStore} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';
import {useIsCurrentScreen} from '#/components/sheets/useIsCurrentScreen';
import {spacing} from '#/theme/theme';

/** Of all that stays at the bottom of the screen in front: a button, the tabs, or one over the other. */
let footHeight = 0;
const listeners = new Set<() => void>();

function grow(height: number) {
  footHeight += height;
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

/** Where toasts begin, from the bottom of the screen. */
export const useFooterHeight = () => useSyncExternalStore(subscribe, () => footHeight);

/** Keeps toasts off the lowest part of the component's screen. */
export function FooterSpace({height}: {height: number}) {
  const isInFront = useIsCurrentScreen();
  useLayoutEffect(() => {
    if (isInFront) {
      grow(height);
      return () => grow(-height);
    }
  }, [height, isInFront]);
  return null;
}

/** Stays at the bottom of a screen, with its main button. Toasts stand above it. */
export function ScreenFooter({children, style, ...others}: ViewProps) {
  const [height, setHeight] = useState(0);
  return (
    <View
      {...others}
      onLayout={event => setHeight(event.nativeEvent.layout.height)}
      style={[styles.foot, style]}
    >
      {children}
      <FooterSpace height={height} />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {gap: spacing.spacing1x, padding: spacing.gutter, paddingTop: spacing.spacing1x},
});
