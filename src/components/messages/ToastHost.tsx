import {useEffect, useReducer, useRef, useState} from 'react';
import {Animated, Pressable, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useFooterHeight} from '#/components/screens/ScreenFooter';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {hideToasts, hostToasts, showToast, type Toast} from '#/core/toasts';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {useAnnouncement} from '#/platform/announcement';
import {Icon, type IconName} from '#/svg/Icon';
import {customColors, fonts, shadows, spacing} from '#/theme/theme';

const TOAST_DURATION_MS = 4000;
const TOAST_WITH_TEXT_DURATION_MS = 8000;

type ToastLook = {color: string; background: string; icon: IconName};

const blueLook: ToastLook = {
  color: readableBlue,
  background: customColors.tavuBackgroundBlue,
  icon: 'check-circle',
};
const toastLooks: Record<Toast['type'], ToastLook> = {
  error: {
    color: readableColor(customColors.alert),
    background: customColors.alertBackgroundRed,
    icon: 'alert-circle',
  },
  warning: {color: '#8A5A00', background: '#FBE3B5', icon: 'alert-circle'},
  info: blueLook,
  success: blueLook,
};

/**
 * Shows toasts above the footer of the current screen, until they are pressed or time out. On phones, an open
 * sheet covers them, so each sheet has its own host, which shows toasts at the top. When the sheet closes,
 * the app's host takes over its toast.
 */
export function ToastHost({isInSheet = false}) {
  const [toast, setToast] = useState<Toast | null>(null);
  const [count, increaseCount] = useReducer((shown: number) => shown + 1, 0);
  const current = useRef<Toast>(null);
  const [display] = useState(() => (next: Toast | null) => {
    current.current = next;
    increaseCount();
    setToast(next);
  });
  useEffect(() => {
    const stop = hostToasts(display, only => {
      if (!only || only === current.current) {
        display(null);
      }
    });
    return () => {
      stop();
      if (current.current) {
        showToast(current.current);
      }
    };
  }, [display]);
  useEffect(() => {
    if (toast) {
      const {duration = toast.text ? TOAST_WITH_TEXT_DURATION_MS : TOAST_DURATION_MS} = toast;
      const timer = setTimeout(() => display(null), duration);
      return () => clearTimeout(timer);
    }
  }, [toast, display]);

  // Screen readers don't announce the same text twice in one element, so the `key` creates a new element for
  // each toast.
  return toast && <ToastBox key={count} toast={toast} isAtTop={isInSheet} />;
}

function ToastBox({toast, isAtTop}: {toast: Toast; isAtTop: boolean}) {
  const {text, title, type} = toast;
  const {color, background, icon} = toastLooks[type];
  const announcement = useAnnouncement(
    [title, text].filter(Boolean).join('\n'),
    type === 'error' ? 'alert' : 'status',
  );
  const {top, bottom, left, right} = useSafeAreaInsets();
  const footerHeight = useFooterHeight();
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.spring(shown, {toValue: 1, useNativeDriver: USE_NATIVE_DRIVER}).start();
  }, [shown]);
  return (
    <Animated.View
      style={[
        styles.place,
        {left, right, opacity: shown},
        isAtTop ? {top} : {bottom: bottom + footerHeight},
        {transform: [{translateY: shown.interpolate({inputRange: [0, 1], outputRange: [16, 0]})}]},
      ]}
    >
      <Pressable
        {...announcement}
        onPress={() => hideToasts(toast)}
        style={[styles.box, {borderColor: color, backgroundColor: background}]}
      >
        <Icon color={color} name={icon} size={24} />
        <View style={styles.texts}>
          <Text numberOfLines={4} style={[textStyles.body, text && fonts.medium]}>
            {title}
          </Text>
          {text ? (
            <Text numberOfLines={4} style={textStyles.body}>
              {text}
            </Text>
          ) : null}
        </View>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    pointerEvents: 'box-none',
    paddingVertical: spacing.spacing1x,
    paddingHorizontal: spacing.gutter,
  },
  box: {
    width: '100%',
    maxWidth: 480,
    minHeight: 48,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.spacingOneAndHalfx,
    paddingVertical: spacing.spacing1x,
    borderWidth: 1,
    borderRadius: 8,
    boxShadow: shadows.card,
  },
  texts: {flex: 1},
});
