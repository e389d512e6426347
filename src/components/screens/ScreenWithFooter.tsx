import {createContext, type ReactNode, type Ref, type RefObject, useRef} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFoot} from '#/components/screens/ScreenFoot';
import {spacing} from '#/theme/theme';

type ScreenWithFooterProps = {
  /** Stays visible below the scrolling content. */
  footer: ReactNode;
  children: ReactNode;
  /** The scroll view. */
  ref?: Ref<ScrollView>;
};

/** When the person last pressed something on the page or in its footer, on the clock of `performance.now()`. */
export const LastPress = createContext<RefObject<number | undefined>>({current: undefined});

export function ScreenWithFooter({footer, children, ref}: ScreenWithFooterProps) {
  const lastPress = useRef<number>(undefined);

  function notePress() {
    lastPress.current = performance.now();
    // The press itself belongs to what it hits.
    return false;
  }

  // A browser's keyboard presses without touching.
  const watch = {onStartShouldSetResponderCapture: notePress, onKeyDownCapture: notePress};
  return (
    <SafeScreen {...watch}>
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        ref={ref}
      >
        <LastPress value={lastPress}>{children}</LastPress>
      </ScrollView>
      {footer && <ScreenFoot>{footer}</ScreenFoot>}
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing3x, padding: spacing.gutter},
});
