import {useEffect, useReducer, useRef, useState} from 'react';
import {Animated, Pressable, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Spinner} from '#/components/messages/Spinner';
import {useFooterHeight} from '#/components/screens/ScreenFooter';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {hideToasts, hostToasts, showToast, type Toast} from '#/core/toasts';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {useAnnouncement} from '#/platform/announcement';
import {isAlertOpen} from '#/platform/showAlert';
import {Icon, type IconName} from '#/svg/Icon';
import {customColors, fonts, shadows, spacing} from '#/theme/theme';

const SHOWN_MS = 4000;
const SHOWN_WITH_TEXT_MS = 8000;
const LOOK_MS = 500;

type ToastLook = {color: string; background: string; icon: IconName};

const goodLook: ToastLook = {
  color: readableBlue,
  background: customColors.tavuBackgroundBlue,
  icon: 'check-circle',
};
const looks: Record<Toast['type'], ToastLook> = {
  error: {
    color: readableColor(customColors.alert),
    background: customColors.alertBackgroundRed,
    icon: 'alert-circle',
  },
  warning: {color: '#8A5A00', background: '#FBE3B5', icon: 'alert-circle'},
  info: goodLook,
  success: goodLook,
};

/** What became of something is told once: the next such word waits for it. */
const isNews = (toast: Toast | null) => toast?.type === 'success' && Boolean(toast.text);

/**
 * Shows toasts until they are pressed or time out, wherever the person goes meanwhile. They float
 * above what stays at the bottom of the screen. A phone draws an open sheet over all else, so that has
 * a host of its own, with toasts at the top, and leaves them to the other when it closes.
 */
export function ToastHost({isInSheet = false}) {
  const [toast, setToast] = useState<Toast | null>(null);
  const [count, countOn] = useReducer((shown: number) => shown + 1, 0);
  const current = useRef<Toast>(null);
  const waiting = useRef<Toast[]>([]);
  /** What stays until it is taken away comes back after any other. */
  const lasting = useRef<Toast>(null);
  const [draw] = useState(() => (next = waiting.current.shift() ?? lasting.current) => {
    current.current = next;
    countOn();
    setToast(next);
  });
  useEffect(() => {
    const show = (next: Toast) => {
      if (next.duration === Infinity) {
        lasting.current = next;
        if (!current.current) {
          draw();
        }
      } else if (isNews(current.current) && isNews(next)) {
        waiting.current.push(next);
      } else {
        draw(next);
      }
    };
    const stop = hostToasts(show, only => {
      if (!only) {
        waiting.current = [];
      }
      if (!only || only === lasting.current) {
        lasting.current = null;
      }
      if (!only || only === current.current) {
        draw();
      }
    });
    return () => {
      stop();
      if (current.current) {
        [current.current, ...waiting.current].forEach(showToast);
      }
    };
  }, [draw]);
  useEffect(() => {
    if (toast) {
      const {duration = toast.text ? SHOWN_WITH_TEXT_MS : SHOWN_MS} = toast;
      let seenMs = 0;
      const timer = setInterval(() => {
        // An alert lies over it.
        seenMs = isAlertOpen() ? 0 : seenMs + LOOK_MS;
        if (seenMs >= duration) {
          draw();
        }
      }, LOOK_MS);
      return () => clearInterval(timer);
    }
  }, [toast, draw]);

  // Each has a box of its own: a screen reader wouldn't tell the same words again.
  return toast && <ToastBox key={count} toast={toast} isAtTop={isInSheet} />;
}

function ToastBox({toast, isAtTop}: {toast: Toast; isAtTop: boolean}) {
  const {duration, isLoading, onPress, text, title, type} = toast;
  const {color, background, icon} = looks[type];
  const announcement = useAnnouncement(
    [title, text].filter(Boolean).join('\n'),
    type === 'error' ? 'alert' : 'status',
  );
  const {top, bottom, left, right} = useSafeAreaInsets();
  const footHeight = useFooterHeight();
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.spring(shown, {toValue: 1, useNativeDriver: USE_NATIVE_DRIVER}).start();
  }, [shown]);
  return (
    <Animated.View
      style={[
        styles.place,
        {left, right, opacity: shown},
        isAtTop ? {top} : {bottom: bottom + footHeight},
        {transform: [{translateY: shown.interpolate({inputRange: [0, 1], outputRange: [16, 0]})}]},
      ]}
    >
      <Pressable
        {...announcement}
        onPress={() => {
          if (duration !== Infinity) {
            hideToasts(toast);
          }
          onPress?.();
        }}
        style={[styles.box, {borderColor: color, backgroundColor: background}]}
      >
        {isLoading ? (
          <Spinner color={color} size={24} />
        ) : (
          <Icon color={color} name={icon} size={24} />
        )}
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
