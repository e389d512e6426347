import {useEffect, useState} from 'react';
import {Pressable, StyleSheet, Text} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {readableBlue} from '#/components/text/readableColor';
import {hostToasts, type Toast} from '#/core/toasts';
import {customColors, fonts, shadows, spacing} from '#/theme/theme';

const SHOWN_MS = 4000;
/** Leaves the header free, and the button at the bottom of a screen. */
const EDGE_DISTANCE = spacing.spacing10x;

/** Draws what `showErrorToast` and `showSuccessToast` are given, over every screen, until it is pressed or read. */
export function ToastHost() {
  const [toast, setToast] = useState<Toast | null>(null);
  const insets = useSafeAreaInsets();

  useEffect(() => hostToasts(setToast), []);
  useEffect(() => {
    const timer = toast && setTimeout(() => setToast(null), SHOWN_MS);
    return () => clearTimeout(timer ?? undefined);
  }, [toast]);

  if (!toast) {
    return null;
  }
  const {title, text, type, position = 'bottom'} = toast;
  const isError = type === 'error';
  return (
    <Pressable
      aria-live={isError ? 'assertive' : 'polite'}
      onPress={() => setToast(null)}
      role={isError ? 'alert' : 'status'}
      style={[
        styles.toast,
        !isError && styles.success,
        {[position]: insets[position] + EDGE_DISTANCE},
      ]}
    >
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {Boolean(text) && (
        <Text numberOfLines={4} style={styles.text}>
          {text}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    left: spacing.spacing2x,
    right: spacing.spacing2x,
    minHeight: spacing.spacing14x,
    justifyContent: 'center',
    padding: spacing.spacing2x,
    gap: spacing.spacingHalfx,
    borderRadius: 10,
    borderLeftWidth: 5,
    borderLeftColor: customColors.alert,
    backgroundColor: customColors.alertBackgroundRed,
    boxShadow: shadows.card,
  },
  success: {
    minHeight: spacing.spacing7x,
    borderLeftColor: readableBlue,
    backgroundColor: customColors.tavuBackgroundBlue,
  },
  title: {...fonts.medium, fontSize: 16, lineHeight: 22, color: customColors.secondaryText},
  text: {...fonts.regular, fontSize: 14, lineHeight: 20, color: customColors.secondaryText},
});
